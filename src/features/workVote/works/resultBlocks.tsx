import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { colors, commonStyles } from '@/components/styles';
import { ArrowLink, NetImage, Text } from '@/components/uiKit';
import { GroupStatus } from '../types';
import type { VoteProductDetail } from '../voteTypes';
import { Block } from './Block';

type Props = { entry: VoteProductDetail };

const FINAL_NOTES = [
  '* 成绩完全由评委打分决定',
  '* 评委打分按照由高到低排序，不与上方评委顺序对应',
  '* 成绩计算方法：去掉评委打分中的一个最高分，一个最低分，然后取平均分',
];

const VOTING_NOTES = ['* 为避免影响大众投票，暂不公布评委打分', '* 大众投票结束后公布最终综合得分'];

/** The highest and the lowest score do not count. */
function ScoreCell({ score, dropped }: { score: number; dropped?: string }) {
  return (
    <View style={[commonStyles.row, styles.cell]}>
      {!!dropped && <Text style={styles.small}>{dropped}</Text>}
      <Text style={[styles.score, !!dropped && styles.struck]}>{score}</Text>
    </View>
  );
}

export function Scores({ entry: { status, skillAverage, scoreList = [] } }: Props) {
  const isEnded = status === GroupStatus.ended;
  const labels: Partial<Record<number, string>> = { [scoreList.length - 1]: '最低分' };
  labels[0] = '最高分';
  return (
    <Block title={isEnded ? '综合成绩' : undefined}>
      <View>
        {(isEnded ? FINAL_NOTES : VOTING_NOTES).map((note) => (
          <Text key={note} style={styles.note}>
            {note}
          </Text>
        ))}
      </View>
      {(isEnded || scoreList.length > 0) && (
        <View style={styles.table}>
          {isEnded && (
            <View style={[commonStyles.row, styles.average]}>
              <Text style={styles.averageText}>评委平均分</Text>
              <Text style={styles.averageText}>{skillAverage}</Text>
            </View>
          )}
          {scoreList.map((score, index) => (
            <ScoreCell key={index} score={score} dropped={labels[index]} />
          ))}
        </View>
      )}
    </Block>
  );
}

export function Trophy({ entry: { prize } }: Props) {
  if (!prize) return null;
  return (
    <Block
      title="获得奖杯"
      link={<ArrowLink text="更多奖杯" onPress={() => navigation.push('PreviousTrophy')} />}
    >
      <View style={[commonStyles.center, styles.trophy]}>
        <NetImage source={prize.images?.url} style={styles.trophyPicture} />
        <Text style={styles.score}>{prize.title}</Text>
        <Text style={styles.small}>{prize.specs}</Text>
      </View>
    </Block>
  );
}

const styles = StyleSheet.create({
  note: { fontSize: 12, lineHeight: 20, color: colors.red },
  table: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colors.ground,
  },
  average: {
    width: '100%',
    height: 42,
    justifyContent: 'space-between',
    paddingHorizontal: 15,
    backgroundColor: colors.ink,
  },
  averageText: { fontSize: 15, fontWeight: '600', color: colors.white },
  cell: {
    width: '50%',
    height: 42,
    justifyContent: 'center',
    gap: 8,
    borderWidth: 0.5,
    borderColor: colors.white,
  },
  score: { fontSize: 15, fontWeight: '600' },
  struck: { color: colors.muted, textDecorationLine: 'line-through' },
  small: { fontSize: 12, color: colors.muted },
  trophy: { width: 200, height: 200, alignSelf: 'center', gap: 8 },
  trophyPicture: { width: 118, height: 118, borderRadius: 8 },
});
