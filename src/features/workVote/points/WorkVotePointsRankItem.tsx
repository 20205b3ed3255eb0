/*
 * Draws one row of the personal ranking as a card and opens that player's points on a tap. The
 * rank and the signed-in user's id together pick one of three looks, which sets the ground, the
 * text colour, the motif and the panel behind the rank.
 */
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { sameId } from '@/app/records/common';
import { useOwnerInfo } from '@/app/store/useAppState';
import { gold, metalOfRank, phaseColors } from '@/assets/workVote/contestColors';
import { MotifGround } from '@/assets/workVote/MotifGround';
import { RankMedal } from '@/assets/workVote/RankMedal';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Avatar, Text, Touchable } from '@/components/uiKit';
import type { PointsRank } from '../types';

interface Props {
  row: PointsRank;
}

/**
 * Leaves one page margin on either side. It is worked out once, when the module loads, and the
 * styles below rely on it.
 */
const WIDTH = windowWidth - 2 * pageMargin2;
/**
 * Keeps the card at a ratio of 690 to 200: a width of 345 gives a height of 345 * 200 / 690 = 100.
 */
const HEIGHT = (WIDTH * 200) / 690;

/**
 * `color` fills the ground, `ink` colours the text and `cover` lies behind the rank. `as const`
 * keeps the motif names as literal types instead of plain strings.
 */
const LOOKS = {
  podium: { color: colors.ink, ink: gold.light, cover: 'transparent', motif: 'mandala' },
  own: { color: phaseColors.scoring, ink: colors.white, cover: colors.ink, motif: 'compass' },
  other: { color: colors.ground, ink: colors.ink, cover: colors.placeholder, motif: 'compass' },
} as const;

/**
 * A missing rank or missing points count as 0.
 */
export function WorkVotePointsRankItem({ row: { rank = 0, userInfo, accumulatePoints = 0 } }: Props) {
  const isOwn = sameId(useOwnerInfo().userId, userInfo?.userId);
  // A rank with a metal gets the podium look and a medal; any other rank is printed as a number.
  const isPodium = !!metalOfRank(rank);
  // The podium is tested first, so the user's own card loses its own look when its rank has a
  // metal.
  const { color, ink, cover, motif } = LOOKS[isPodium ? 'podium' : isOwn ? 'own' : 'other'];
  return (
    <Touchable
      activeOpacity={0.85}
      style={[commonStyles.row, styles.card]}
      onPress={() => navigation.push('WorkVoteMyTeam', { userId: userInfo?.userId })}
    >
      <MotifGround width={WIDTH} height={HEIGHT} color={color} motif={motif} strength={0.12} />
      <Avatar source={userInfo?.avatar} diameter={60} style={styles.avatar} />
      <View style={styles.lines}>
        <Text numberOfLines={1} style={[styles.name, { color: ink }]}>
          {userInfo?.name}
        </Text>
        <Text style={[styles.points, { color: ink }]}>{`${accumulatePoints} 积分`}</Text>
      </View>
      <View style={[commonStyles.center, styles.place, { backgroundColor: cover }]}>
        {isPodium ? <RankMedal rank={rank} size={38} /> : <Text style={styles.number}>{rank}</Text>}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    width: WIDTH,
    height: HEIGHT,
    alignSelf: 'center',
    marginTop: 10,
    borderRadius: 10,
    overflow: 'hidden',
  },
  avatar: { marginHorizontal: pageMargin2, borderWidth: 2, borderColor: colors.white },
  lines: { flex: 1, gap: 6 },
  name: { maxWidth: 160, fontSize: 17, fontWeight: '700' },
  points: { fontSize: 13 },
  place: { width: 65, height: HEIGHT },
  number: { fontSize: 26, fontWeight: '800', color: colors.white },
});
