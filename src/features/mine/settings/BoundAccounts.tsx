/*
 * Draws one icon for each outside account, dimmed when the user's record has no id for it.
 */
import { StyleSheet, View } from 'react-native';
import type { UserInfo } from '@/app/records/user';
import { SocialIcon } from '@/assets/social/SocialIcon';

/**
 * Each pair joins an icon kind to the field of the user record that holds its id; "as const" keeps
 * both as literal types, so user[openId] is type-checked.
 */
const ACCOUNTS = [
  ['wechat', 'wxOpenId'],
  ['weibo', 'sinaOpenId'],
  ['qq', 'qqOpenId'],
  ['apple', 'appleOpenId'],
] as const;

/** The outside accounts: in colour when bound, else faint. */
export function BoundAccounts({ user }: { user: UserInfo }) {
  return ACCOUNTS.map(([kind, openId]) => (
    <View
      key={kind}
      accessibilityLabel={user[openId] ? '已绑定' : '未绑定'}
      style={!user[openId] && styles.unbound}
    >
      <SocialIcon kind={kind} size={24} />
    </View>
  ));
}

const styles = StyleSheet.create({
  unbound: { opacity: 0.25, filter: 'grayscale(1)' },
});
