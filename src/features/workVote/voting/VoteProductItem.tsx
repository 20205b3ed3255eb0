/*
 * Draws one entry's card in a list of contest entries. The status decides what it holds: a running
 * vote gets a count and a vote button, an ended one the place, the result and a medal. The button
 * sends the vote itself and keeps its own tally, so the list is not loaded again after a vote.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { toast, toastFailure } from '@/app/toast';
import { RankMedal } from '@/assets/workVote/RankMedal';
import { useOneAtATime } from '@/components/hooks';
import { colors } from '@/components/styles';
import { NetImage, PillButton, Text, Touchable } from '@/components/uiKit';
import { GroupStatus } from '../types';
import type { VoteProduct } from '../voteTypes';
import { postProductVote } from '../workVoteNewApi';
import { placeLine, resultLine } from './votingRules';

interface Props {
  /** The group's. Only one that is voting or has ended shows its entries. */
  status?: number;
  data: VoteProduct;
  onItemPress: () => unknown;
}

/**
 * Height of the card and side of its picture, which therefore fills the card from top to bottom.
 */
const SIDE = 122;

/**
 * Shows the count from the data plus the votes accepted since this card was mounted: 7 and one
 * accepted vote read 8票.
 */
function Ballot({ _id, voteCount = 0 }: VoteProduct) {
  const [ownVotes, setOwnVotes] = useState(0);
  // A second tap while a vote is still unanswered sends nothing. A refused vote shows its failure
  // and leaves the tally alone.
  const vote = useOneAtATime(async () => {
    const res = await postProductVote(_id);
    if (!res.isOk) return toastFailure(res);
    toast('投票成功！');
    setOwnVotes((count) => count + 1);
  });
  // `Number` makes this a sum even for a count that arrives as text, where '7' + 1 would read 71.
  return (
    <>
      <Text style={styles.figure}>{`${Number(voteCount) + ownVotes}票`}</Text>
      <PillButton text="投 票" color={colors.ink} style={styles.vote} onPress={vote} />
    </>
  );
}

export function VoteProductItem({ status, data, onItemPress }: Props) {
  const isEnded = status === GroupStatus.ended;
  // This component calls no hooks, so it may return early; the voting state lives in `Ballot`.
  if (!isEnded && status !== GroupStatus.voting) return null;
  const picture = data.image_urls?.[0];
  return (
    <Touchable holdsButtons activeOpacity={0.85} style={styles.card} onPress={onItemPress}>
      {!!picture && <NetImage source={picture} style={styles.picture} />}
      <View style={styles.facts}>
        <Text numberOfLines={1} style={[styles.name, isEnded && styles.besideMedal]}>
          {data.enrollInfo?.name}
        </Text>
        <Text numberOfLines={1} style={styles.small}>
          {data.workVoteUuid}
        </Text>
        {isEnded ? (
          <>
            <Text style={styles.figure}>{placeLine(data)}</Text>
            <Text style={styles.small}>{resultLine(data)}</Text>
          </>
        ) : (
          <Ballot {...data} />
        )}
      </View>
      {isEnded && <RankMedal rank={data.rank} style={styles.medal} />}
    </Touchable>
  );
}

/**
 * The medal is laid over the top right corner, and `besideMedal` keeps the name clear of it.
 */
const styles = StyleSheet.create({
  card: {
    height: SIDE,
    flexDirection: 'row',
    marginTop: 10,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  // Beside the column of groups, a narrow phone has no room for the whole square.
  picture: { width: SIDE, height: SIDE, flexShrink: 1 },
  facts: {
    width: 102,
    flexGrow: 1,
    justifyContent: 'space-between',
    paddingVertical: 10,
    paddingLeft: 10,
    paddingRight: 4,
  },
  name: { fontSize: 15, fontWeight: '600', color: colors.ink },
  besideMedal: { marginRight: 22 },
  small: { fontSize: 11, color: colors.secondary },
  figure: { fontSize: 16, fontWeight: '700', color: colors.red },
  vote: { width: 76 },
  medal: { position: 'absolute', top: 0, right: 6 },
});
