/*
 * Draws one contest that a player took part in: who, which contest, the place reached and either
 * the score or the points earned. `isHome` switches between the last two, and a tap opens the work
 * if the record has a `url`.
 */
import { StyleSheet, View, type TextStyle } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Avatar, Text, Touchable } from '@/components/uiKit';
import type { TakePart } from '../types';

interface Props {
  record: TakePart;
  /** Shows the points earned in place of the score. */
  isHome?: boolean;
}

/**
 * The lettering gets lighter from first to third place. `Partial` makes a lookup possibly
 * undefined, so the badge has to be tested before it is drawn.
 */
const PLACES: Partial<Record<number, { text: string; fontWeight: TextStyle['fontWeight'] }>> = {
  1: { text: '第一名', fontWeight: '900' },
  2: { text: '第二名', fontWeight: '600' },
  3: { text: '第三名', fontWeight: '400' },
};

export function WorkVoteTakePartItem({ record, isHome }: Props) {
  const {
    rank,
    userInfo,
    workVoteInfo,
    enrollInfo,
    accumulatePoints = 0,
    score,
    url,
    workVoteFeedId,
  } = record;
  // `Number` lets a rank arrive as text or as a number: '2' finds "第二名". Rank 4 finds nothing, and
  // a missing rank becomes NaN and finds nothing either, so no badge is drawn.
  const place = PLACES[Number(rank)];
  // Tested against undefined and not for truthiness, so a score of 0 is printed as "0分" and not as
  // unpublished.
  const scoreLine = score === undefined ? '未公布' : `${score}分`;
  // Without a `url` the row gets no press handler. The amount is red for the top three and, with
  // `isHome`, for every row.
  return (
    <Touchable
      style={[commonStyles.row, styles.row]}
      onPress={url ? () => navigation.push('WorksDetail', { _id: workVoteFeedId, param: {} }) : undefined}
    >
      <Avatar source={userInfo?.avatar} diameter={40} />
      <View style={styles.lines}>
        <Text numberOfLines={1} style={styles.title}>
          {workVoteInfo?.title}
        </Text>
        <Text style={styles.name}>{enrollInfo?.name}</Text>
      </View>
      <View style={styles.result}>
        {place && <Text style={[styles.place, { fontWeight: place.fontWeight }]}>{place.text}</Text>}
        <Text style={[styles.amount, (isHome || place) && styles.highlighted]}>
          {isHome ? `+${accumulatePoints} 积分` : scoreLine}
        </Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { height: 80, gap: 12, paddingHorizontal: pageMargin2, backgroundColor: colors.white },
  lines: { flex: 1, gap: 5 },
  title: { maxWidth: 160, fontSize: 15, fontWeight: '600', color: colors.ink },
  name: { fontSize: 12, color: colors.muted },
  result: { alignItems: 'flex-end', gap: 6 },
  place: {
    paddingHorizontal: 6,
    borderWidth: 1,
    borderColor: colors.ink,
    borderRadius: 3,
    fontSize: 11,
    lineHeight: 18,
    color: colors.ink,
  },
  amount: { fontSize: 15, fontWeight: '600' },
  highlighted: { color: colors.red },
});
