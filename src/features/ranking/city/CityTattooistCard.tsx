/*
 * Draws one tattooist's row in a city ranking, from a ranked item and the tab it is listed under.
 * The tab decides where the two counts are read and whether the ranking labels carry an arrow, and
 * a press on a label goes back to the list through the tab callback. The badge depends on shared
 * app state as well as on the user, so it is worked out inside a selector. The card keeps no state
 * of its own.
 */
import { StyleSheet } from 'react-native';
import { useAppState } from '@/app/store/useAppState';
import { countTrans } from '@/components/countFormat';
import { windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { PlaceMark, RankingLabel, Tag, TagRow } from '../rows/marks';
import { cityRowBadge } from '../rows/rowRules';
import { CountsLine, SkillLine, TattooistFrame, TattooistHead, WorksStrip } from '../rows/tattooistParts';
import { CityTab, type CityRankItem } from '../types';

interface Props {
  item: CityRankItem;
  index: number;
  /** Draws the tattooist's place in the list. */
  isShowTopIcon: boolean;
  /** The list's tab, one of `CityTab`. */
  currentIndex: number;
  selectCurrentIndexAction: (tab: number) => unknown;
}

const NearestTag = () => <Tag look="accent" text="“离你最近”" />;

/**
 * A streak of 0 days, or one without a count, gets no tag. With 7 login days the text is 累积登陆7天.
 * `tail` doubles as the React key, so the three tails must stay different.
 */
function Streaks({ item }: { item: CityRankItem }) {
  const streaks = [
    { days: item.continuousLogin, isFirst: item.continuousLoginFirst, lead: '累积登陆', tail: '天' },
    { days: item.continuousFeed, isFirst: item.continuousFeedFirst, lead: '累积', tail: '天发布动态' },
    { days: item.continuousComment, isFirst: item.continuousCommentFirst, lead: '累积', tail: '天发表评论' },
  ].filter(({ days }) => days);
  // Without this, an item with nothing to tell would still get an empty TagRow.
  if (streaks.length === 0 && !item.nearest) return null;
  return (
    <TagRow>
      {streaks.map(({ days, isFirst, lead, tail }) => (
        <Tag key={tail} look={isFirst ? 'gold' : 'plain'} text={`${lead}${days}${tail}`} />
      ))}
      {!!item.nearest && <NearestTag />}
    </TagRow>
  );
}

export function CityTattooistCard({
  item,
  index,
  isShowTopIcon,
  currentIndex,
  selectCurrentIndexAction,
}: Props) {
  const { userInfo = {}, cityRanking, activityRanking } = item;
  const badge = useAppState((app) => cityRowBadge(userInfo, app));
  // On the activity tab both counts come from the nested user record, on the other tabs from the
  // item itself.
  const { follower_count, hot } = currentIndex === CityTab.activity ? userInfo : item;
  // `kind` is handed to the label and also indexes `CityTab`, so it must be a member name there.
  const linkTo = (kind: 'popularity' | 'activity') => ({
    kind,
    hasArrow: currentIndex === CityTab.recommended,
    onPress: () => selectCurrentIndexAction(CityTab[kind]),
  });

  return (
    <TattooistFrame user={userInfo} style={styles.card} corner={isShowTopIcon && <PlaceMark index={index} />}>
      <TattooistHead item={item} badge={badge} besidePlace={isShowTopIcon} />
      {cityRanking && <RankingLabel {...linkTo('popularity')} place={cityRanking} />}
      {!!(activityRanking ?? userInfo.nearest) && (
        <TagRow>
          {activityRanking && <RankingLabel {...linkTo('activity')} place={activityRanking} />}
          {!!userInfo.nearest && <NearestTag />}
        </TagRow>
      )}
      <Streaks item={item} />
      <SkillLine item={item} />
      <CountsLine>{`${countTrans(follower_count)}粉丝  |  ${countTrans(hot)}人气`}</CountsLine>
      <WorksStrip products={item.products} side={(windowWidth - 119) / 3} />
    </TattooistFrame>
  );
}

const styles = StyleSheet.create({
  card: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.line },
});
