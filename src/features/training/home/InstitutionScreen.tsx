import MessageCircle from 'lucide-react-native/icons/message-circle';
import MessagesSquare from 'lucide-react-native/icons/messages-square';
import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet } from 'react-native';
import { ReVoravaduz } from '@/app/host/ReVoravaduz';
import { passesLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import { toastFailure } from '@/app/toast';
import { ContactRow } from '@/components/contact/contactSheet';
import { colors } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, FooterBar, PillButton, WhiteScreen } from '@/components/uiKit';
import { WebView } from '@/platform/WebView';
import { getCompanyTrainingDetail } from '../api';
import { ContactCard, copyWxNum } from '../components/ContactCard';
import type { InstitutionDetail } from '../types';

interface State {
  data: InstitutionDetail;
  sheet?: 'weChat' | 'phone';
}

/** A training institution's own web page, over the three ways to reach it. */
export class InstitutionScreen extends WhiteScreen<'Institution', State> {
  override getInitState(): State {
    return { data: {} };
  }

  override onMount() {
    void this.load();
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back bottomLine />;
  }

  override renderBody() {
    const { companyTrainingUrl } = this.state.data;
    return !!companyTrainingUrl && <WebView uri={companyTrainingUrl} />;
  }

  override renderFooter() {
    const button = { height: 36, style: styles.button };
    return (
      <FooterBar>
        <PillButton {...button} text="咨询" icon={MessagesSquare} onPress={this._chat} />
        <PillButton
          {...button}
          text="打电话"
          icon={Phone}
          color={colors.ink}
          onPress={() => this.setState({ sheet: 'phone' })}
        />
        <PillButton
          {...button}
          text="加微信"
          icon={MessageCircle}
          color={colors.green}
          onPress={() => this.setState({ sheet: 'weChat' })}
        />
      </FooterBar>
    );
  }

  override renderFloatViews() {
    const { sheet, data } = this.state;
    return (
      <ContactCard visible={!!sheet} onCancel={this._closeSheet}>
        {sheet === 'phone' ? (
          <ContactRow
            icon={Phone}
            label="电话"
            value={data.phoneNum ?? ''}
            action="拨打"
            onPress={this._call}
          />
        ) : (
          <ContactRow
            icon={MessageCircle}
            label="微信"
            value={data.companyWxNum ?? ''}
            action="复制"
            onPress={this._copy}
          />
        )}
      </ContactCard>
    );
  }

  private async load() {
    const res = await getCompanyTrainingDetail({ companyId: this.navigationParams.companyId });
    if (res.isOk) this.setState({ data: res.data.data ?? {} });
    else toastFailure(res);
  }

  private readonly _chat = () => {
    if (passesLogin()) navigation.push('Chat', { userId: String(this.state.data.ownerId ?? '') });
  };

  private readonly _closeSheet = () => this.setState({ sheet: undefined });

  private readonly _copy = () => {
    this._closeSheet();
    copyWxNum(this.state.data.companyWxNum);
  };

  private readonly _call = () => {
    this._closeSheet();
    ReVoravaduz.call(this.state.data.phoneNum ?? '');
  };
}

const styles = StyleSheet.create({
  button: { flex: 1 },
});
