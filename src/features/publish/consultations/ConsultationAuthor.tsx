import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UserInfo } from '@/app/records/user';
import { colors, commonStyles } from '@/components/styles';
import { Avatar, NameLines, Text } from '@/components/uiKit';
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
      <NameLines name={userInfo?.nickname} note={shopLine(userInfo ?? {})}>
        {isNew && (
          <Text accessibilityLabel="新咨询" style={styles.new}>
            new
          </Text>
        )}
      </NameLines>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: 10 },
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
    backgroundColor: colors.red,
  },
});
