import Store from 'lucide-react-native/icons/store';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RoleBadge } from '@/assets/schedule/RoleBadge';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Avatar, Text, Touchable } from '@/components/uiKit';
import type { Member, TeamSection } from './teamSections';

export function ShopHeading({ section }: { section: TeamSection }) {
  return (
    <View style={styles.heading}>
      <View style={[commonStyles.row, styles.shopLine]}>
        <Store size={18} color={colors.accent} />
        <Text numberOfLines={1} style={styles.shop}>
          {section.name}
        </Text>
      </View>
      {!!section.subTitle && <Text style={styles.hint}>{section.subTitle}</Text>}
    </View>
  );
}

interface MemberRowProps {
  member: Member;
  onPress?: () => unknown;
  /** The row's button. */
  children?: ReactNode;
}

export function MemberRow({ member, onPress, children }: MemberRowProps) {
  return (
    <Touchable holdsButtons style={[commonStyles.row, styles.row]} onPress={onPress}>
      <Avatar diameter={32} source={member.avatar} />
      <View style={[commonStyles.fill, commonStyles.row, styles.nameLine]}>
        <Text numberOfLines={1} style={styles.name}>
          {member.nickname}
        </Text>
        <RoleBadge role={member.companyRole} />
      </View>
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  heading: { gap: 6, marginTop: 10, padding: pageMargin2, backgroundColor: colors.white },
  shopLine: { gap: 8 },
  shop: { flex: 1, fontSize: 16, fontWeight: '600', color: colors.ink },
  hint: { marginLeft: 26, fontSize: 12, lineHeight: 18, color: colors.muted },
  row: {
    height: 58,
    gap: 10,
    paddingHorizontal: pageMargin2,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
    backgroundColor: colors.white,
  },
  nameLine: { gap: 6 },
  name: { flexShrink: 1, fontSize: 15, color: colors.ink },
});
