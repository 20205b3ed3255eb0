/*
 * Draws one shop record as a tappable row that opens the shop's page. ShopRankRow and ShopRankCard
 * are two thin entry points: each words the place, the clerk count and the badge in its own way
 * and hands them to RankedShop, which lays out logo, name and badge. The record's v then picks the
 * branch: when truthy, the details go on to ApprovedFacts; when falsy, the bare place line is
 * shown and the offers move under the logo.
 */
import GraduationCap from 'lucide-react-native/icons/graduation-cap';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ShopRankRecord } from '@/app/api/rankings';
import { JSActivity } from '@/app/host/JSActivity';
import { navigation } from '@/app/navigation/navigation';
import { knownRegionNames } from '@/app/regions';
import { BadgeLabel } from '@/assets/badges/BadgeLabel';
import { ShopBadge } from '@/assets/badges/ShopBadge';
import { OfferLabel } from '@/assets/home/OfferLabel';
import { DefaultShopLogo } from '@/assets/placeholders/DefaultShopLogo';
import { distanceText } from '@/components/countFormat';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Avatar, Divider, PillButton, Text, Touchable } from '@/components/uiKit';
import { Stars } from '@/features/company/reviews/reviewParts';
import { OfferLines, Tag, TagRow } from './marks';
import { hasDistance, type PillKind } from './rowRules';
import { Note } from './tattooistParts';

interface Props {
  item: ShopRankRecord;
}

interface ShopProps extends Props {
  badge: ReactNode;
  /**
   * A finished phrase, not a number, since the two callers word the count differently. It is shown
   * through ApprovedFacts, so a shop without v doesn't display it.
   */
  clerks: string;
  /** The line that says where the shop is. */
  place: ReactNode;
}

/**
 * The badge is left out because RankedShop keeps it for the name line and passes on the rest.
 */
function ApprovedFacts({ item, clerks, place }: Omit<ShopProps, 'badge'>) {
  // The defaults stand in for undefined, so a shop without marks gets 0 stars and no review line.
  // Math.ceil lifts a part mark to the next whole one: 4.2 goes to Stars as 5. With 12 reviews and
  // no rate the note ends in 0%.
  const { assessment = 0, assessmentNum = 0, assessmentRate, companyTraining: training } = item;
  return (
    <>
      <Stars mark={Math.ceil(assessment)} />
      <TagRow>
        <Tag text={clerks} />
      </TagRow>
      {place}
      {assessmentNum > 0 && <Note>{`共计${assessmentNum}条评价 好评率${assessmentRate || '0%'}`}</Note>}
      {!!training && (
        <PillButton
          outlined
          text="培训招生"
          icon={GraduationCap}
          height={24}
          style={styles.training}
          onPress={() => JSActivity.go(String(training.type ?? ''), training.url ?? '')}
        />
      )}
      {!!item.specialTattooList?.length && (
        <View>
          <Divider style={styles.divider} />
          <OfferLines offers={item.specialTattooList} />
        </View>
      )}
    </>
  );
}

/** An approved shop in full; any other with just its name, its place and the kinds of its offers. */
function RankedShop({ badge, ...facts }: ShopProps) {
  // The offers are read here for the side column when v is falsy. ApprovedFacts reads the same
  // list from the item, so they show in one of the two places, not in both.
  const { companyId, logo, name, v, specialTattooList: offers = [] } = facts.item;
  return (
    <Touchable
      holdsButtons
      activeOpacity={0.8}
      style={styles.shop}
      onPress={() => navigation.push('RNShop', { companyId })}
    >
      <View style={styles.side}>
        <Avatar source={logo} diameter={v ? 93 : 62} defSource={DefaultShopLogo} style={styles.logo} />
        {!v && offers.map(({ specialType }, place) => <OfferLabel key={place} specialType={specialType} />)}
      </View>
      <View style={styles.facts}>
        <View style={[commonStyles.row, styles.line]}>
          <Text numberOfLines={1} style={[styles.name, !v && styles.plainName]}>
            {name}
          </Text>
          {badge}
        </View>
        {v ? <ApprovedFacts {...facts} /> : facts.place}
      </View>
    </Touchable>
  );
}

/** A shop in the hub's list, whose distance comes ready to show. */
export function ShopRankRow({ item }: Props) {
  // The distance is a Note of its own here and printed as it came, while ShopRankCard joins it to
  // the region names in a single text.
  const place = (
    <View style={[commonStyles.row, styles.line]}>
      <View style={commonStyles.fill}>
        <Note>{knownRegionNames(item.city, item.area).join(' | ')}</Note>
      </View>
      {hasDistance(item.distance) && <Note>{item.distance}</Note>}
    </View>
  );
  const clerks = `${item.clerkNum ?? 0}名纹身师`;
  return <RankedShop item={item} badge={<ShopBadge shop={item} />} clerks={clerks} place={place} />;
}

function standingOf({ v, company_sign }: ShopRankRecord): PillKind {
  // v is tested first, so a shop with company_sign set but no v still gets uncertifiedPill.
  if (!v) return 'uncertifiedPill';
  return company_sign ? 'guaranteePill' : 'businessPill';
}

/** A shop among a city's recommendations, whose distance comes in metres. */
export function ShopRankCard({ item }: Props) {
  // A missing distance becomes NaN, which is falsy like 0, so the line then ends with the region
  // names. '850' becomes 850 and goes through distanceText.
  const metres = Number(item.distance);
  const place = knownRegionNames(item.city, item.area).join('·') + (metres ? distanceText(metres) : '');
  return (
    <RankedShop
      item={item}
      badge={<BadgeLabel kind={standingOf(item)} />}
      clerks={`店内有${item.clerkNum ?? 0}名纹身师`}
      place={<Note>{place}</Note>}
    />
  );
}

const styles = StyleSheet.create({
  shop: {
    flexDirection: 'row',
    gap: 12,
    padding: pageMargin2,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
    backgroundColor: colors.white,
  },
  side: { alignItems: 'center', gap: 5 },
  logo: { borderRadius: 8 },
  facts: { flex: 1, gap: 6 },
  line: { gap: 6 },
  name: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  plainName: { maxWidth: 175 },
  training: { alignSelf: 'flex-start' },
  divider: { marginTop: 4 },
});
