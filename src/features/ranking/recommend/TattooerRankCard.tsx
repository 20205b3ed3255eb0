/*
 * Draws one recommended tattooist as a card that opens their profile. Approval of the listed
 * person decides how much is shown: works, style and follower counts, or just a single line. Above
 * the first card it may also remind the viewer of their own missing approval.
 */
import { StyleSheet, View } from 'react-native';
import type { TattooerRankRecord } from '@/app/api/rankings';
import { openProfile } from '@/app/navigation/openProfile';
import { isTattoo } from '@/app/roles';
import { useAppState, useOwnerInfo } from '@/app/store/useAppState';
import { countInThousands } from '@/components/countFormat';
import { windowWidth } from '@/components/metrics';
import { commonStyles, pageMargin2 } from '@/components/styles';
import { Avatar, NameLines, Text, Touchable, type Row } from '@/components/uiKit';
import { NotRankedTip, promptStyles } from '../prompts';
import { Tag } from '../rows/marks';
import { cardBadge, NO_SHOP, workplaceLine } from '../rows/rowRules';
import { NameBadge, Note, WorksStrip } from '../rows/tattooistParts';

/** A tattooist among a city's recommendations: with works and counts when approved, else in one line. */
export function TattooerRankCard({ item, index }: Row<TattooerRankRecord>) {
  // The defaults cover fields that the record leaves out, so the code below can read `userInfo`
  // and call `replaceAll` without checks.
  const { userInfo = {}, tattooElement = '', follower_count = 0, hot, workVYear } = item;
  const viewer = useOwnerInfo();
  const badge = useAppState((app) => cardBadge(userInfo, app));
  // This concerns the listed tattooist. The viewer's own approval is `viewer.v`, and the tip below
  // needs both to be missing.
  const isApproved = !!userInfo.v;
  const popularity = `人气${countInThousands(hot)}`;

  // The tip shows above row 0 only, and only if that row is unapproved and the viewer is an
  // unapproved tattooist. Popularity sits in the top line for unapproved entries, where 0 hides
  // it, and in the bottom line for approved ones, where it always shows. A style text of "a#b" is
  // drawn as "a · b".
  return (
    <View>
      {index === 0 && !isApproved && isTattoo(viewer) && !viewer.v && (
        <NotRankedTip link={<Text style={promptStyles.link}>{'实名认证>>'}</Text>} />
      )}
      <Touchable activeOpacity={0.8} style={styles.card} onPress={() => openProfile(userInfo.userId)}>
        <View style={[commonStyles.row, styles.line]}>
          <Avatar source={userInfo.avatar} diameter={45} />
          <NameLines
            name={userInfo.nickname}
            note={workplaceLine(item.area, userInfo.company?.name || NO_SHOP, ' · ')}
          >
            <NameBadge kind={badge} />
          </NameLines>
          {isApproved && !!workVYear && (
            <View style={styles.corner}>
              <Tag look="accent" text={`从业${workVYear}年`} />
            </View>
          )}
          {!isApproved && !!hot && <Note>{popularity}</Note>}
        </View>
        {isApproved && (
          <>
            <WorksStrip products={item.products} count={4} side={(windowWidth - 59) / 4} />
            <View style={[commonStyles.row, styles.line]}>
              <View style={commonStyles.fill}>
                <Note>{tattooElement.replaceAll('#', ' · ')}</Note>
              </View>
              <Note>{`粉丝${follower_count} · ${popularity}`}</Note>
            </View>
          </>
        )}
      </Touchable>
    </View>
  );
}

/**
 * The side padding of 25 is part of the 59 in the works' size, so the two change together. In a
 * window of 375 each picture is (375 - 59) / 4 = 79 wide; four take 316 and the padding 50, which
 * leaves 9.
 */
const styles = StyleSheet.create({
  card: { gap: 10, paddingVertical: pageMargin2, paddingHorizontal: 25 },
  line: { gap: 10 },
  corner: { alignSelf: 'flex-start' },
});
