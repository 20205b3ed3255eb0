import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { openProfile } from '@/app/navigation/openProfile';
import type { Product } from '@/app/records/product';
import type { UserInfo } from '@/app/records/user';
import { Badge } from '@/assets/badges/Badge';
import { BadgeLabel } from '@/assets/badges/BadgeLabel';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Avatar, NetImage, Text, Touchable } from '@/components/uiKit';
import type { RankItem } from '../types';
import { StyleTags, Tag, TagRow } from './marks';
import { hasDistance, NO_SHOP, workplaceLine, type PillKind, type RankBadge } from './rowRules';

const isPill = (kind: string): kind is PillKind => kind.endsWith('Pill');

export function NameBadge({ kind }: { kind: RankBadge }) {
  if (!kind) return null;
  return (
    <View style={styles.badge}>{isPill(kind) ? <BadgeLabel kind={kind} /> : <Badge kind={kind} />}</View>
  );
}

export function NameWithBadge({ name, badge }: { name?: string; badge: RankBadge }) {
  return (
    <View style={[commonStyles.row, styles.nameRow]}>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <NameBadge kind={badge} />
    </View>
  );
}

/** A grey line of one row's height. */
export function Note({ children }: { children: string | number | undefined }) {
  return (
    <Text numberOfLines={1} style={styles.note}>
      {children}
    </Text>
  );
}

/** A grey line whose runs of blanks must stay. A browser folds them in a line that is cut short. */
export function CountsLine({ children }: { children: string }) {
  return <Text style={styles.note}>{children}</Text>;
}

interface FrameProps {
  user: UserInfo;
  style?: StyleProp<ViewStyle>;
  /** Drawn over the row. */
  corner?: ReactNode;
  children: ReactNode;
}

/** An avatar beside a column of facts. A tap opens the profile. */
export function TattooistFrame({ user, style, corner, children }: FrameProps) {
  return (
    <Touchable
      holdsButtons
      activeOpacity={0.8}
      style={[styles.frame, style]}
      onPress={() => openProfile(user.userId)}
    >
      <Avatar source={user.avatar} diameter={44} />
      <View style={styles.facts}>{children}</View>
      {corner}
    </Touchable>
  );
}

interface HeadProps {
  item: RankItem;
  badge: RankBadge;
  /** Leaves room for the row's place. */
  besidePlace?: boolean;
}

/** The name with the distance at its right, and the shop, if there is one. */
export function TattooistHead({ item: { userInfo = {}, area, distance }, badge, besidePlace }: HeadProps) {
  return (
    <View style={[styles.head, besidePlace && styles.besidePlace]}>
      <View style={[commonStyles.row, styles.spread]}>
        <NameWithBadge name={userInfo.nickname} badge={badge} />
        {hasDistance(distance) && <Text style={styles.distance}>{distance}</Text>}
      </View>
      {!!userInfo.company && <Note>{workplaceLine(area, userInfo.company.name || NO_SHOP)}</Note>}
    </View>
  );
}

/** The term of the signing, and the styles that the tattooist is good at. */
export function SkillLine({ item: { bao_status, tattooStyle } }: { item: RankItem }) {
  const isSigned = bao_status === 3 || bao_status === 5;
  if (!isSigned && !tattooStyle) return null;
  return (
    <TagRow>
      {isSigned && <BadgeLabel kind={`guarantee${bao_status}`} height={16} />}
      {!!tattooStyle && <Tag look="accent" text="擅长" />}
      <StyleTags names={tattooStyle} />
    </TagRow>
  );
}

interface WorksProps {
  products?: Product[];
  count?: number;
  side?: number;
}

/** Three of these fill the column of facts. */
const FULL_SIDE = (windowWidth - 2 * pageMargin2 - 44 - 10 - 2 * 3) / 3;

/** The first picture of each of the first works. */
export function WorksStrip({ products = [], count = 3, side = FULL_SIDE }: WorksProps) {
  if (products.length === 0) return null;
  return (
    <View testID="works" style={styles.works}>
      {products.slice(0, count).map(({ images }, place) => (
        <NetImage key={place} source={images?.[0]} style={[styles.work, { width: side, height: side }]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { marginLeft: 5 },
  nameRow: { flexShrink: 1, maxWidth: '100%' },
  name: { flexShrink: 1, fontSize: 15, fontWeight: 'bold', color: colors.ink },
  note: { maxWidth: '100%', fontSize: 12, color: colors.muted },
  frame: { flexDirection: 'row', gap: 10, padding: pageMargin2, backgroundColor: colors.white },
  facts: { flex: 1, gap: 7 },
  head: { gap: 4 },
  besidePlace: { marginRight: 34 },
  spread: { justifyContent: 'space-between', gap: 8 },
  distance: { fontSize: 12, color: colors.muted },
  works: { flexDirection: 'row', alignSelf: 'flex-start', gap: 3, borderRadius: 6, overflow: 'hidden' },
  work: { backgroundColor: colors.ground },
});
