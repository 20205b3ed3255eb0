/*
 * Shows how an application stands: a notice for the verdict, and a footer that leads to customer
 * service and may offer to apply again. The verdict picks both the title and the lines. The
 * calling screen supplies the titles and decides, by passing a handler or not, whether the button
 * appears.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/styles';
import { NavBar, PillButton } from '@/components/uiKit';
import { VerdictNotice } from '@/components/widgets/VerdictNotice';
import type { Verdict } from '../types';
import { ServiceLine } from './service';

interface BodyProps {
  verdict: Verdict;
  titles: Record<Verdict, string>;
  /** What happens after a pass. */
  next?: string;
  reason?: string;
}

interface FooterProps {
  /** Without it the application cannot be sent again. */
  onReapply?: () => unknown;
  arrow?: boolean;
  onService: () => unknown;
}

export const verdictTitles = (name: string): BodyProps['titles'] => ({
  inReview: '资料正在审核中',
  passed: `${name}审核通过`,
  refused: `${name}审核不通过`,
});

export function VerdictBody({ verdict, titles, next, reason }: BodyProps) {
  // All three lists are built and the verdict picks one. Missing lines are dropped below, since
  // flatMap adds nothing for an empty array: a refusal without a reason keeps only its first line,
  // and a pass without a next step has no lines.
  const lines = { inReview: ['请耐心等待…'], passed: [next], refused: ['失败原因：', reason] }[verdict];
  return (
    <VerdictNotice
      title={titles[verdict]}
      lines={lines.flatMap((line) => line || [])}
      passed={verdict === 'passed'}
      rejected={verdict === 'refused'}
    />
  );
}

export function VerdictFooter({ onReapply, arrow, onService }: FooterProps) {
  return (
    <View style={styles.footer}>
      {onReapply && <PillButton text="重新提交申请" height={46} color={colors.blue} onPress={onReapply} />}
      <ServiceLine arrow={arrow} onPress={onService} />
    </View>
  );
}

export const InReviewNotice = () => (
  <VerdictNotice title="资料已提交，正在审核" lines={['审核结果会通过消息通知你，请耐心等待']} />
);

const styles = StyleSheet.create({
  footer: { paddingHorizontal: 24, paddingBottom: 10 + NavBar.IphoneXTH },
});
