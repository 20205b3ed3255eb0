import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import type { Flag, Id } from '@/app/records/common';
import { phaseColors } from '@/assets/workVote/contestColors';
import { RankMedal } from '@/assets/workVote/RankMedal';
import { scaled } from '@/components/metrics';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { NetImage, Text, Touchable } from '@/components/uiKit';
import { StatePill } from '../components/StatePill';
import type { AwardEntry, WorkVoteGradeFeed } from '../types';
import { scoreText } from './scoreRules';

interface RowProps {
  picture?: string;
  rank?: number;
  children: ReactNode;
  onPress: () => unknown;
}

export const entryTitle = (number: Id = '') => `编号${number}`;

function EntryRow({ picture, rank, children, onPress }: RowProps) {
  return (
    <Touchable activeOpacity={0.85} style={styles.row} onPress={onPress}>
      <View>
        <NetImage source={picture} style={styles.picture} />
        <RankMedal rank={rank} size={30} style={styles.medal} />
      </View>
      <View style={[commonStyles.center, styles.facts]}>{children}</View>
    </Touchable>
  );
}

export function WorkVoteGradeFeedItem({ entry, finish }: { entry: WorkVoteGradeFeed; finish: Flag }) {
  const { _id, identifier, image_urls } = entry;
  const score = scoreText(entry.score);
  return (
    <EntryRow
      picture={image_urls?.[0]}
      onPress={() => navigation.push('WorkVoteMarkDetail', { _id, title: entryTitle(identifier), finish })}
    >
      <Text style={styles.small}>编号</Text>
      <Text style={styles.number}>{identifier}</Text>
      <StatePill
        text={score ? `${score}分` : '未打分'}
        color={score ? phaseColors.signUp : colors.placeholder}
      />
    </EntryRow>
  );
}

export function WorkVoteAwardItem({ entry, isAward }: { entry: AwardEntry; isAward?: boolean }) {
  const { workVoteFeedId: _id, workVoteUuid, image_urls, score, rank, comment } = entry;
  return (
    <EntryRow
      picture={image_urls?.[0]}
      rank={isAward ? rank : undefined}
      onPress={() => navigation.push('WorkVoteComment', { _id, title: entryTitle(workVoteUuid) })}
    >
      <Text style={styles.uuid}>{workVoteUuid}</Text>
      <Text style={styles.number}>
        {scoreText(score || undefined)}
        <Text style={styles.small}>分</Text>
      </Text>
      <StatePill text={comment ? '已点评' : '未点评'} color={comment ? colors.placeholder : colors.accent} />
    </EntryRow>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    marginTop: 12,
    marginHorizontal: pageMargin2,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  picture: { width: scaled(190), height: 140, backgroundColor: colors.mist },
  medal: { position: 'absolute', top: 0, right: 8 },
  facts: { flex: 1, gap: 6 },
  small: { fontSize: 12, fontWeight: '400', color: colors.muted },
  uuid: { fontSize: 15, color: colors.secondary },
  number: { marginBottom: 4, fontSize: 22, fontWeight: '700', color: colors.ink },
});
