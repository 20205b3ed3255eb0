/*
 * Draws the answer of one search as a column of sections, one for each kind of result that has
 * something to show. The inner `section` frames them all alike: a title, the rows that the
 * caller's `draw` makes, and a link. That link takes the searched word and a number from
 * `ResultKind` to the search-more screen. Nothing is fetched or kept here: the parent hands in the
 * word together with what was found for it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SearchAllResult } from '@/app/api/search';
import { navigation } from '@/app/navigation/navigation';
import { windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { ArrowLink, Body, Divider, Grid } from '@/components/uiKit';
import { ManuscriptResult } from '@/features/manuscript/components/ManuscriptResult';
import { PictureSetCard } from '@/features/pictures/components/PictureSetCard';
import { ArticleRow, RelatedFeedRow } from '../rows/pictureRows';
import { ResultTitle } from '../rows/ResultTitle';
import { SearchCompanyRow } from '../rows/SearchCompanyRow';
import { SearchTattooerRow } from '../rows/SearchTattooerRow';
import { TILE_WIDTH, tileStyles, WorkTiles } from '../rows/WorkTiles';
import { ResultKind } from './resultKinds';

interface Props {
  word: string;
  found: SearchAllResult;
}

/**
 * Each key must exist in `ResultKind` too, since `section` looks up both tables with the same one.
 */
const SECTIONS = {
  works: { title: '相关作品', link: '查看更多优质作品' },
  manuscripts: { title: '相关手稿', link: '更多相关手稿' },
  sets: { title: '相关图集', link: '查看更多优质图集' },
  articles: { title: '相关文章', link: '查看更多精华文章' },
  users: { title: '相关用户', link: '查看更多活跃用户' },
  shops: { title: '相关店铺', link: '查看更多优质店铺' },
  feeds: { title: '相关动态', link: '查看更多相关动态' },
};

/**
 * A whole number for the picture, while the frame in `styles.manuscript` keeps the exact
 * `TILE_WIDTH`: a tile of 171.5 would give 171 here.
 */
const MANUSCRIPT_SIDE = Math.trunc(TILE_WIDTH);

/** A few results of each kind, each with a link to all of them. */
export function AllResults({ word, found }: Props) {
  function section<Item>(
    kind: keyof typeof SECTIONS,
    items: Item[] | undefined,
    draw: (items: Item[]) => ReactNode,
  ) {
    // A missing list and an empty one both leave out the whole section, title and link included,
    // so `draw` can count on at least one item.
    if (!items?.length) return null;
    const openAll = () =>
      navigation.push('SearchMorePictureSet', { searchContent: word, type: ResultKind[kind] });
    return (
      <View style={kind === 'shops' ? styles.greySection : styles.section}>
        <ResultTitle>{SECTIONS[kind].title}</ResultTitle>
        {draw(items)}
        <ArrowLink
          text={SECTIONS[kind].link}
          color={colors.accent}
          fontSize={13}
          hitSlop={0}
          style={styles.link}
          onPress={openAll}
        />
      </View>
    );
  }

  // The order of these calls is the order on the page. Feeds are divided from one another but not
  // from the link below: of three, those at 0 and 1 get a line and the one at 2 does not.
  return (
    <Body>
      <Divider />
      {section('works', found.gallery, (works) => (
        <WorkTiles works={works} />
      ))}
      {section('manuscripts', found.freeManuscript, (manuscripts) => (
        <Grid style={tileStyles.grid}>
          {manuscripts.map((item, index) => (
            <ManuscriptResult
              key={index}
              manuscript={item}
              width={MANUSCRIPT_SIDE}
              height={MANUSCRIPT_SIDE}
              style={styles.manuscript}
            />
          ))}
        </Grid>
      ))}
      {section('sets', found.pictureSet, (sets) => (
        <Grid style={styles.sets}>
          {sets.map((item, index) => (
            <PictureSetCard key={index} data={item} containerStyle={styles.set} />
          ))}
        </Grid>
      ))}
      {section('articles', found.information, (articles) =>
        articles.map((item, index) => <ArticleRow key={index} item={item} divided={false} />),
      )}
      {section('users', found.tattooers, (users) =>
        users.map((item, index) => <SearchTattooerRow key={index} item={item} />),
      )}
      {section('shops', found.company, (shops) =>
        shops.map((item, index) => <SearchCompanyRow key={index} item={item} index={index} />),
      )}
      {section('feeds', found.relatedFeed, (feeds) =>
        feeds.map((item, index) => (
          <RelatedFeedRow key={index} item={item} divided={index < feeds.length - 1} />
        )),
      )}
    </Body>
  );
}

/**
 * Two cards of `set` fill a row evenly. In a window of 390 each is (390 - 48) / 2 = 171 wide and
 * takes 189 with its margins; with the 6 of `sets` on the left that makes 384, which leaves the
 * same 6 on the right.
 */
const styles = StyleSheet.create({
  section: { borderBottomWidth: 10, borderColor: colors.ground },
  greySection: { backgroundColor: colors.ground },
  link: { height: 48, justifyContent: 'center' },
  manuscript: {
    width: TILE_WIDTH,
    height: TILE_WIDTH,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    borderRadius: 8,
  },
  sets: { paddingLeft: 6 },
  set: { width: (windowWidth - 48) / 2, marginHorizontal: 9, marginBottom: 18 },
});
