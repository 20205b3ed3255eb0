/*
 * Building blocks shared by the form and the read-only pages: the user's head, a fixed row and an
 * editable row. They hold no state; an edit goes up through onChange and comes back as the row's
 * new value.
 */
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/app/records/common';
import type { UserInfo } from '@/app/records/user';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Avatar, Input, Text } from '@/components/uiKit';
import type { SignUpRow } from './signUpRules';

export function EnrollHead({ user }: { user: UserInfo }) {
  return (
    <View style={styles.head}>
      <Avatar source={user.avatar} diameter={60} />
      <Text style={styles.nickname}>{user.nickname}</Text>
      <Text style={styles.tip}>请填写真实个人信息，报名成功后将无法修改</Text>
    </View>
  );
}

/**
 * Later styles win: fixed replaces the white background of row, and strong replaces the muted
 * colour of value.
 */
export function FixedRow({ label, value, strong }: { label: string; value?: Id; strong?: boolean }) {
  return (
    <View style={[commonStyles.row, styles.row, styles.fixed]}>
      <Text style={styles.label}>{label}</Text>
      <Text style={[styles.value, strong && styles.strong]}>{value}</Text>
    </View>
  );
}

/**
 * The row's own input settings are spread before value, style and onChangeText, so they can add a
 * length limit or a clean step but cannot cut the field off from the form. They can replace the
 * placeholder.
 */
export function InputRow({ row, onChange }: { row: SignUpRow; onChange: (text: string) => void }) {
  const { label, placeholder, input, value } = row;
  return (
    <View style={[commonStyles.row, styles.row]}>
      <Text style={styles.label}>{label}</Text>
      <Input
        accessibilityLabel={label}
        placeholder={placeholder}
        {...input}
        value={value}
        style={styles.input}
        onChangeText={onChange}
      />
    </View>
  );
}

/**
 * The input's 49 and the 1 of the top border add up to the row's minimum height of 50.
 */
const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 8, paddingTop: 22, paddingBottom: 16, backgroundColor: colors.white },
  nickname: { fontSize: 16, fontWeight: '600', color: colors.ink },
  tip: { fontSize: 12, color: colors.accent },
  row: {
    minHeight: 50,
    paddingHorizontal: pageMargin2,
    borderTopWidth: 1,
    borderTopColor: colors.line,
    backgroundColor: colors.white,
  },
  fixed: { backgroundColor: '#fafafa' },
  label: { width: 84, fontSize: 15 },
  value: { flex: 1, paddingVertical: 12, fontSize: 14, color: colors.muted },
  strong: { fontWeight: '600', color: colors.ink },
  input: { flex: 1, height: 49, padding: 0 },
});
