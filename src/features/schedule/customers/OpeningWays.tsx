/*
 * Draws one card for opening by approvals and one for paying by the number of records viewed. It
 * keeps no state and decides nothing itself: the two numbers passed in set the label and look of
 * the approval rows, and presses go straight to the owner's callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Divider, PillButton, Text } from '@/components/uiKit';
import { approvalTitle, canApply } from './approvalStates';

interface Props {
  /**
   * Approval states as `approvalStates` reads them. A missing one is drawn like 0.
   */
  v?: number;
  company_v?: number;
  onNameApprove: () => unknown;
  onCompanyApprove: () => unknown;
  onContactService: () => unknown;
}

/** The two ways to open customer relations, and how far the user is with the first. */
export function OpeningWays({ v, company_v, onNameApprove, onCompanyApprove, onContactService }: Props) {
  return (
    <>
      <View style={styles.card}>
        <Text style={styles.heading}>开通方法一：店铺认证（推荐）</Text>
        <Text style={styles.text}>
          认证店铺旗下<Text style={styles.blue}>所有</Text>实名认证纹身师，都可
          <Text style={styles.blue}>无限次数</Text>查看客情数据。
        </Text>
        <ApprovalRow title="1. 纹身师实名认证" state={v} onPress={onNameApprove} />
        <Divider />
        <ApprovalRow title="2. 所在店铺营业认证" state={company_v} onPress={onCompanyApprove} />
      </View>
      <View style={styles.card}>
        <View style={commonStyles.row}>
          <Text style={[commonStyles.fill, styles.heading]}>开通方法二：按次计费</Text>
          <PillButton text="联系客服" color={colors.blue} onPress={onContactService} />
        </View>
        <Text style={styles.text}>根据纹身师查看客情数据的实际条数收费。</Text>
      </View>
    </>
  );
}

/**
 * Title and look follow from one number: 0 and 2 can be applied for and are not quiet, while -1
 * and 1 are. `onPress` is passed on in any state, so the owner has to check `canApply` again
 * before it acts.
 */
function ApprovalRow({ title, state, onPress }: { title: string; state?: number; onPress: () => unknown }) {
  return (
    <View style={commonStyles.row}>
      <Text style={styles.step}>{title}</Text>
      <PillButton text={approvalTitle(state)} quiet={!canApply(state)} onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 13, padding: pageMargin2, borderRadius: 10, backgroundColor: colors.white },
  heading: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  text: { fontSize: 13, lineHeight: 20, color: colors.secondary },
  blue: { color: colors.blue },
  step: { flex: 1, fontSize: 14 },
});
