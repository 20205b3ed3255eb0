/*
 * Draws a shop's owner as a compact card with avatar, name, role mark and shop name. The same card
 * serves as a link or as mere information, depending on whether the caller passes `onPress`.
 */
import { StyleSheet, View } from 'react-native';
import { CompanyRole } from '@/app/records/company';
import type { UserInfo } from '@/app/records/user';
import { RoleBadge } from '@/assets/schedule/RoleBadge';
import { colors, commonStyles } from '../styles';
import { Arrow } from '../widgets/Arrow';
import { Avatar } from '../widgets/Avatar';
import { Text } from '../widgets/Text';
import { Touchable } from '../widgets/Touchable';

interface Props {
  /**
   * The card is drawn even without an owner: the name and shop stay empty, and the role mark still
   * shows.
   */
  owner?: UserInfo;
  diameter?: number;
  /** Names the role on a black tag, in place of the team's badge. */
  blackTag?: boolean;
  /**
   * Without it the card is disabled and loses its arrow.
   */
  onPress?: () => unknown;
}

/** A shop's owner, in a dialog that refers a member to them. */
export function OwnerCard({ owner, diameter = 44, blackTag, onPress }: Props) {
  // Both role marks are fixed to the owner and do not look at the record, so any other member
  // passed in would be labelled as owner too.
  return (
    <Touchable disabled={!onPress} style={[commonStyles.row, styles.card]} onPress={onPress}>
      <Avatar diameter={diameter} source={owner?.avatar} />
      <View style={styles.names}>
        <View style={[commonStyles.row, styles.nameLine]}>
          <Text numberOfLines={1} style={styles.name}>
            {owner?.nickname}
          </Text>
          {blackTag ? <Text style={styles.tag}>主理人</Text> : <RoleBadge role={CompanyRole.owner} />}
        </View>
        <Text numberOfLines={1} style={styles.shop}>
          {owner?.company?.name}
        </Text>
      </View>
      {onPress && <Arrow />}
    </Touchable>
  );
}

/**
 * The height is fixed at 62, which leaves 18 to spare around the default avatar of 44; a larger
 * `diameter` has to stay within it. `maxWidth` lets the card give way in a container narrower than
 * 248.
 */
const styles = StyleSheet.create({
  card: {
    width: 248,
    maxWidth: '100%',
    height: 62,
    gap: 10,
    paddingHorizontal: 10,
    borderRadius: 8,
    backgroundColor: colors.ground,
  },
  names: { flex: 1, gap: 3 },
  nameLine: { gap: 6 },
  name: { flexShrink: 1, fontSize: 14, fontWeight: 'bold', color: colors.ink },
  tag: {
    paddingHorizontal: 5,
    borderRadius: 3,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 16,
    color: colors.white,
    backgroundColor: colors.ink,
  },
  shop: { fontSize: 12, color: colors.muted },
});
