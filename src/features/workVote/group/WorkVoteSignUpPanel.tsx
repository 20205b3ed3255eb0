/*
 * Presents a contest group with its rules and agreement, and leads on to the sign-up form. A press
 * on the main button passes the login, the bound phone, the start of the contest and the ticked
 * agreement in that order, and stops at the first that is not met. Before the start the same panel
 * is shown, but the tick only asks for patience.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { passesLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import { useNav } from '@/app/navigation/ScreenNav';
import { bindPhoneByOneKeyLogin } from '@/app/phoneGate';
import type { UserInfo } from '@/app/records/user';
import { isBindPhone } from '@/app/roles';
import { toastError } from '@/app/toast';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { PillButton, TextButton } from '@/components/uiKit';
import { TickRow } from '../components/TickRow';
import { GroupStatus, type WorkVoteDetail } from '../types';
import { GroupTitle, Illustration } from './Illustration';

interface Props {
  data: WorkVoteDetail;
  ownerInfo: UserInfo;
}

/**
 * The default keeps `uri` a string when the record lacks the address of the rules or the
 * agreement.
 */
const openPage = (uri = '') => navigation.push('WebView', { uri });

const askToWait = () => toastError('请耐心等待比赛开始');

export function WorkVoteSignUpPanel({ data, ownerInfo }: Props) {
  const [agreed, setAgreed] = useState(false);
  const nav = useNav();
  // Read from the record at each render, so a reload with a new status is enough to free the tick.
  const isEarly = data.status === GroupStatus.notStarted;

  // Binding a phone does not carry on to the form; the user has to press again afterwards. An
  // unticked agreement ends the press without effect, as the button's faint colour indicates.
  function signUp() {
    if (!passesLogin()) return;
    if (!isBindPhone(ownerInfo)) void bindPhoneByOneKeyLogin(nav);
    else if (isEarly) askToWait();
    else if (agreed) navigation.push('WorkVoteSignUp', { workVoteId: data.workVoteId });
  }

  // The button's colour depends on `agreed` alone, and it is never disabled, so a tourist who has
  // ticked nothing is still led to the login.
  return (
    <View style={styles.panel}>
      <GroupTitle title={data.title} />
      <Illustration items={data.illustration} />
      <PillButton
        quiet
        text="查看大赛全部规则 >"
        height={34}
        style={styles.rules}
        onPress={() => openPage(data.rule)}
      />
      <View style={[commonStyles.row, styles.agreement]}>
        <TickRow ticked={agreed} onPress={isEarly ? askToWait : () => setAgreed(!agreed)}>
          已阅读并同意
        </TickRow>
        <TextButton text="比赛协议" style={styles.link} onPress={() => openPage(data.enrollRule)} />
      </View>
      <PillButton
        text="立即报名"
        height={46}
        color={agreed ? colors.accent : colors.faint}
        onPress={signUp}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { paddingHorizontal: pageMargin2 },
  rules: { alignSelf: 'center', marginTop: 6, paddingHorizontal: 20 },
  agreement: { justifyContent: 'center', marginTop: 14 },
  link: { height: 42, fontSize: 13, color: colors.accent, textDecorationLine: 'underline' },
});
