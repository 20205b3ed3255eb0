/*
 * Turns one record of a special ranking into its row: a photo card for a female tattooist, an
 * avatar with a column of facts for the craft list. Both tolerate a record without userInfo and
 * leave out the tags that have no data, while the line of counts is drawn in either case.
 */
import { StyleSheet } from 'react-native';
import { countInThousands } from '@/components/countFormat';
import { colors } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { StyleTags, Tag, TagRow } from '../rows/marks';
import { PhotoCard } from '../rows/PhotoCard';
import { craftRowBadge, femaleRowBadge, hasDistance, NO_SHOP, workplaceLine } from '../rows/rowRules';
import { CountsLine, NameWithBadge, Note, TattooistFrame } from '../rows/tattooistParts';
import type { CraftRankItem, FemaleTattooItem } from '../types';

/**
 * The workplace appears only with a company. The counts go through CountsLine and not Note, since
 * the four blanks between them must survive.
 */
export function FemaleTattooRow({ item }: { item: FemaleTattooItem }) {
  const { userInfo = {}, tattooStyle, history_record: counts = {} } = item;
  return (
    <PhotoCard userId={userInfo.userId} photo={item.avatar}>
      <NameWithBadge name={userInfo.nickname} badge={femaleRowBadge(userInfo)} />
      {!!userInfo.company && <Note>{workplaceLine(item.area, userInfo.company.name)}</Note>}
      {!!tattooStyle && (
        <TagRow centred>
          <StyleTags names={tattooStyle} />
        </TagRow>
      )}
      <CountsLine>{`${countInThousands(counts.follower_count)}粉丝    ${countInThousands(counts.hot)}人气`}</CountsLine>
    </PhotoCard>
  );
}

/**
 * Unlike the female row, this one always has a workplace line, with NO_SHOP in place of a missing
 * or empty shop name. The distance is placed absolutely over the card, so it takes no room in the
 * layout; the workplace's right margin of 56 keeps the text clear of it.
 */
export function CraftRankRow({ item }: { item: CraftRankItem }) {
  const { userInfo = {}, competition = [], tattooStyle, nearest, distance } = item;
  return (
    <TattooistFrame
      user={userInfo}
      style={styles.card}
      corner={hasDistance(distance) && <Text style={styles.distance}>{distance}</Text>}
    >
      <NameWithBadge name={userInfo.nickname} badge={craftRowBadge(userInfo)} />
      <Text numberOfLines={1} style={styles.workplace}>
        {workplaceLine(item.area, userInfo.company?.name || NO_SHOP)}
      </Text>
      {competition.map(({ year = '', content = '' }, place) => (
        <TagRow key={place}>
          <Tag look="gold" text={`“${year}-${content}”`} />
        </TagRow>
      ))}
      {!!(nearest || tattooStyle) && (
        <TagRow>
          {!!nearest && <Tag look="accent" text="”离你最近”" />}
          <StyleTags names={tattooStyle} />
        </TagRow>
      )}
      <CountsLine>{`${item.follower_count ?? 0}名粉丝  |  ${countInThousands(item.hot)}人气值`}</CountsLine>
    </TattooistFrame>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 10, marginHorizontal: 8, borderRadius: 8 },
  workplace: { marginRight: 56, fontSize: 12, color: colors.muted },
  distance: { position: 'absolute', top: 40, right: 15, fontSize: 12, color: colors.muted },
});
