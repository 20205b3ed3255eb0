/*
 * Builds two contract pages on ContractExplainScreen, one for signing a shop and one for enlisting
 * a training provider. Each hands the base an offer (cover, wording and target form), a request
 * for the current contract and an ending for the page. The ending turns on `isHeld`, and in
 * opposite directions: a signed shop gains its benefits, while an enlisted provider loses the
 * showcases.
 */
import { StyleSheet, View } from 'react-native';
import { GENERALIZEINTRODUCE } from '@/app/links';
import { navigation } from '@/app/navigation/navigation';
import { DashedRule } from '@/assets/approve/DashedRule';
import { colors } from '@/components/styles';
import { ArrowLink } from '@/components/uiKit';
import { approvalsApi } from '../api';
import { ServiceNote } from '../components/service';
import { ContractExplainScreen, type ContractOffer } from './ContractExplainScreen';
import { Showcases } from './Showcases';

export class SignExplainScreen extends ContractExplainScreen<'SignExplain'> {
  /**
   * `verb` is spliced into sentences: a contract with 5 days left reads 签约将在5天后过期. `form` is the
   * route that the apply or renew button pushes.
   */
  protected readonly offer: ContractOffer = {
    cover: { kind: 'sign', title: '服务保障计划\n签约店招募', line: '平台为好店担保，把顾客带到你的门前' },
    verb: '签约',
    heldText: '已认证',
    form: 'Sign',
  };

  /**
   * The contract belongs to the shop, so it is looked up by company id; the enrolment request
   * below takes no argument.
   */
  override getDataByApi() {
    return approvalsApi.getCompanySignInfoAPI(this.ownerInfo.companyId);
  }

  protected renderEnding() {
    return (
      <>
        {this.isHeld && this.renderBenefits()}
        <ArrowLink
          underlined
          text="点击查看签约条件与推广效果"
          color={colors.blue}
          fontSize={14}
          style={styles.link}
          onPress={() => navigation.push('WebView', { uri: GENERALIZEINTRODUCE })}
        />
        <ServiceNote lines={[`如有疑问联系客服微信：${this.kefuWx}`]} />
      </>
    );
  }
}

export class RecruitStudentExplainScreen extends ContractExplainScreen<'RecruitStudentExplain'> {
  protected readonly offer: ContractOffer = {
    cover: {
      kind: 'training',
      title: '把手艺传下去\n培训机构招募',
      line: '入驻Quorlin，让想学纹身的人找到你',
    },
    verb: '入驻',
    heldText: '已入驻',
    form: 'RecruitStudentApply',
  };

  override getDataByApi() {
    return approvalsApi.getEnrolmentInfoAPI();
  }

  /**
   * The number falls back to an empty string, so absent settings never print "undefined".
   */
  protected renderEnding() {
    return (
      <>
        {!this.isHeld && (
          <>
            <Showcases />
            <View style={styles.rule}>
              <DashedRule />
            </View>
          </>
        )}
        <ServiceNote lines={['咨询更多请联系官方客服', `客服微信：${this.app.setting?.kefuWX ?? ''}`]} />
      </>
    );
  }
}

const styles = StyleSheet.create({
  link: { alignSelf: 'center', marginTop: 28 },
  rule: { marginTop: 32 },
});
