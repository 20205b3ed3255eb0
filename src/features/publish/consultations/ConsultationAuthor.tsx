import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UserInfo } from '@/app/records/user';
import { palette } from '@/assets/palette';
import { colors, commonStyles } from '@/components/styles';
import { Avatar, Text } from '@/components/uiKit';
import { shopLine } from '@/components/widgets/shopLine';

interface Props {
  userInfo?: UserInfo;
  isNew?: boolean;
  /** Drawn at the right end. */
  children: ReactNode;
}

export function ConsultationAuthor({ userInfo, isNew, children }: Props) {
  return (
    <View style={[commonStyles.row, styles.row]}>
      <Avatar source={userInfo?.avatar} diameter={38} />
      <View style={styles.texts}>
        <View style={commonStyles.row}>
          <Text numberOfLines={1} style={styles.name}>
            {userInfo?.nickname}
          </Text>
          {isNew && (
            <Text accessibilityLabel="新咨询" style={styles.new}>
              new
            </Text>
          )}
        </View>
        <Text numberOfLines={1} style={styles.occupation}>
          {shopLine(userInfo ?? {})}
        </Text>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: 10 },
  texts: { flex: 1, gap: 2 },
  name: { flexShrink: 1, fontSize: 15, fontWeight: '500', color: colors.ink },
  new: {
    flexShrink: 0,
    marginLeft: 6,
    paddingHorizontal: 5,
    borderRadius: 7,
    borderBottomLeftRadius: 0,
    overflow: 'hidden',
    fontSize: 9,
    lineHeight: 14,
    fontWeight: 'bold',
    textTransform: 'uppercase',
    color: colors.white,
    backgroundColor: palette.red,
  },
  occupation: { fontSize: 11, color: colors.muted },
});
