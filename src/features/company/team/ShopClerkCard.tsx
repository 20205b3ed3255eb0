/*
 * Draws one clerk of a shop as a pressable card: identity and role at the top, then a strip of
 * pictures, then style tags and popularity. The badge and the role come from the shared team
 * helpers, so the card decides only how to show them. Pressing the card opens the clerk's profile,
 * while the quotation button and the manage control have presses of their own. The manage control
 * merely reports to the caller through `showSheet`; nothing about the membership changes here.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { StyleSheet, View } from 'react-native';
import type { Clerk } from '@/app/api/companyTeam';
import { splitTags } from '@/app/lists';
import { openProfile } from '@/app/navigation/openProfile';
import { sameId } from '@/app/records/common';
import { CompanyRole } from '@/app/records/company';
import { useOwnerInfo } from '@/app/store/useAppState';
import { Badge } from '@/assets/badges/Badge';
import { BadgeLabel } from '@/assets/badges/BadgeLabel';
import { wholeNumber } from '@/components/countFormat';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Avatar, Divider, PillButton, Text, Touchable } from '@/components/uiKit';
import { tattooQuotation } from '@/features/feed/actions/enquiry';
import { MoreVeil, PictureTiles } from '../components/PictureTiles';
import { clerkBadge } from './memberBadges';
import { roleTitle } from './teamRules';

interface Props {
  item: Clerk;
  /** The viewer wants to manage their own membership. */
  showSheet: (userId: string) => unknown;
}

/**
 * Caps both the picture tiles and the style tags, and it divides the tile width too, so changing
 * it alters all three.
 */
const SHOWN = 3;
/**
 * The side margins and 6 more come off the window width before it is split. With a width of 390
 * and a margin of 15, (390 - 30 - 6) / 3 gives 118.
 */
const TILE_SIDE = (windowWidth - 2 * pageMargin2 - 6) / SHOWN;

export function ShopClerkCard({ item, showSheet }: Props) {
  const viewer = useOwnerInfo();
  // A clerk without `products` gets an empty list, so the slicing below still works. With 5
  // products, three tiles appear and the last is veiled; with exactly 3 there is no veil. The
  // veil's text takes its number from `productNum`, not from the length of this list.
  const { userId, workVYear, products = [] } = item;
  // The viewer matters here: a craft medal is returned only if the viewer is a tattooist, and
  // others get the real-name badge instead. It is undefined for a clerk without `v`, and then no
  // badge is drawn.
  const badge = clerkBadge(item, viewer);
  // Undefined for anyone but an owner or a manager, which also removes the divider before it.
  const role = roleTitle(item);
  // Turns the role title red and withholds the manage control, so an owner can't start leaving
  // from their own card.
  const isOwner = item.companyRole === CompanyRole.owner;

  return (
    <Touchable holdsButtons style={styles.card} onPress={() => openProfile(userId)}>
      <View style={[commonStyles.row, styles.head]}>
        <Avatar source={item.avatar} diameter={44} />
        <View style={styles.names}>
          <View style={[commonStyles.row, styles.line]}>
            <Text numberOfLines={1} style={styles.nickname}>
              {item.nickname}
            </Text>
            {badge === 'officialAccount' ? <BadgeLabel kind={badge} /> : badge && <Badge kind={badge} />}
          </View>
          <View style={[commonStyles.row, styles.line]}>
            {!!workVYear && <Text style={styles.note}>{`从业${workVYear}年`}</Text>}
            {!!workVYear && !!role && <Divider vertical inset={3} color={colors.faint} />}
            {!!role && (
              <Text style={[styles.note, { color: isOwner ? colors.red : colors.blue }]}>{role}</Text>
            )}
          </View>
        </View>
        <PillButton outlined text="查看报价" onPress={() => tattooQuotation(item)} />
        {sameId(userId, viewer.userId) && !isOwner && (
          <Touchable hitSlop={8} style={commonStyles.row} onPress={() => showSheet(String(userId))}>
            <Text style={styles.note}>管理</Text>
            <ChevronDown size={13} color={colors.muted} />
          </Touchable>
        )}
      </View>
      <PictureTiles
        urls={products.slice(0, SHOWN).map(({ images }) => images?.[0])}
        side={TILE_SIDE}
        overLast={products.length > SHOWN && <MoreVeil count={`${item.productNum ?? 0}个作品`} />}
      />
      <View style={[commonStyles.row, styles.line]}>
        {splitTags(item.tattooStyle)
          .slice(0, SHOWN)
          .map((style, index) => (
            <Text key={index} numberOfLines={1} style={styles.tag}>
              {style}
            </Text>
          ))}
        <Text
          style={[styles.note, styles.counts]}
        >{`${item.follower_count ?? 0}粉丝    ${wholeNumber(item.hot)}人气`}</Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10, paddingHorizontal: pageMargin2, paddingVertical: 14, backgroundColor: colors.white },
  head: { gap: 10 },
  names: { flex: 1, gap: 4 },
  line: { gap: 5 },
  nickname: { flexShrink: 1, fontSize: 15, fontWeight: '600', color: colors.ink },
  note: { fontSize: 12, color: colors.muted },
  tag: {
    flexShrink: 1,
    paddingHorizontal: 7,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 20,
    color: colors.secondary,
    backgroundColor: colors.ground,
  },
  counts: { flexShrink: 0, marginLeft: 'auto' },
});
