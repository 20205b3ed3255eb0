/*
 * Provides the notices shown on the paid and the free publishing form. Each reads its visibility
 * from `useUntilDismissed` and gives `dismiss` to the dialog as its cancel handler. The storage
 * keys differ, so dismissing one notice leaves the other to be shown.
 */
import { StyleSheet, View } from 'react-native';
import { FIRST_FREE_ISSUE_MANUSCRIPT_KEY, FIRST_ISSUE_MANUSCRIPT_KEY, userKey } from '@/app/storage/keys';
import { useUntilDismissed } from '@/app/storage/useUntilDismissed';
import { colors, commonStyles } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { NoticeDialog } from '../components/NoticeDialog';

// Each shows until the user has dismissed it once.

const SELLING_RULES = ['仅支持出售原创手稿', '售出提现时官方收取20%服务费'];

/**
 * The rule text doubles as the React key, so the entries of `SELLING_RULES` must stay distinct.
 */
export function IssueManuscriptTipDialog() {
  const { visible, dismiss } = useUntilDismissed(userKey(FIRST_ISSUE_MANUSCRIPT_KEY));
  return (
    <NoticeDialog visible={visible} title="温馨提示" buttonText="知道了" onCancel={dismiss}>
      <View style={styles.rules}>
        {SELLING_RULES.map((rule) => (
          <View key={rule} style={commonStyles.row}>
            <View style={styles.bullet} />
            <Text>{rule}</Text>
          </View>
        ))}
      </View>
    </NoticeDialog>
  );
}

/**
 * The content stands in braces because a plain quoted JSX attribute would not turn `\n` into a
 * line break.
 */
export function FreeIssueManuscriptTipDialog() {
  const { visible, dismiss } = useUntilDismissed(userKey(FIRST_FREE_ISSUE_MANUSCRIPT_KEY));
  return (
    <NoticeDialog
      visible={visible}
      title="请上传高质量手稿"
      content={'手稿被下载的次数越多，增加粉丝越多\n人气上升越快'}
      buttonText="确定"
      onCancel={dismiss}
    />
  );
}

const styles = StyleSheet.create({
  rules: { gap: 10 },
  bullet: { width: 5, height: 5, marginRight: 9, borderRadius: 3, backgroundColor: colors.red },
});
