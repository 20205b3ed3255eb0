import { StyleSheet, View } from 'react-native';
import { openProfile } from '@/app/navigation/openProfile';
import type { Id } from '@/app/records/common';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Arrow, NetImage, Text, Touchable } from '@/components/uiKit';
import { originalityName, stepOf } from '../preview/entrySteps';
import { GroupStatus } from '../types';
import type { VoteProductDetail } from '../voteTypes';
import { Block } from './Block';

type Props = { entry: VoteProductDetail };

type FactProps = { label: string; value?: Id; isLink?: boolean; onPress?: () => unknown };

const JUDGE_SIDE = (windowWidth - 55) / 4;

function countsOf(entry: VoteProductDetail): [figure: Id, caption: string][] {
  const { voteCount = 0, voteRank = 0, voteDiffCount = 0 } = entry;
  const { rank = 0, score = 0, skillScore = 0, skillAverage = 0 } = entry;
  if (entry.status === GroupStatus.ended)
    return [
      [`第${rank}名`, `综合得分 ${score}分`],
      [`${skillScore}分`, `评委平均分 ${skillAverage}分`],
    ];
  return [
    [voteCount, '当前票数'],
    [voteRank, '当前排名'],
    [voteDiffCount, '距上一名差'],
  ];
}

export function Counts({ entry }: Props) {
  return (
    <View style={styles.counts}>
      {countsOf(entry).map(([figure, caption]) => (
        <View key={caption} style={styles.count}>
          <Text style={styles.figure}>{figure}</Text>
          <Text style={styles.caption}>{caption}</Text>
        </View>
      ))}
    </View>
  );
}

function Fact({ label, value, isLink, onPress }: FactProps) {
  return (
    <Touchable disabled={!onPress} style={styles.fact} onPress={onPress}>
      <Text style={styles.label}>{label}</Text>
      <View style={[commonStyles.fill, commonStyles.row]}>
        <Text style={[styles.value, isLink && styles.link]}>{value}</Text>
        {isLink && <Arrow size={14} color={colors.blue} />}
      </View>
    </Touchable>
  );
}

export function Entrant({ entry: { status, enrollInfo, identifier, feed } }: Props) {
  if (!status) return null;
  const source = originalityName(stepOf(feed, 'workAfter')?.originality);
  const toProfile = () => openProfile(enrollInfo?.userId);
  return (
    <View style={styles.facts}>
      <Fact isLink label="参赛姓名：" value={enrollInfo?.name} onPress={toProfile} />
      <Fact label="参赛编号：" value={identifier} onPress={toProfile} />
      {!!source && <Fact label="创意类型：" value={source} onPress={toProfile} />}
      <Fact label="作品描述：" value={feed?.[0]?.content} />
    </View>
  );
}

export function Judges({ entry: { arbitratorList } }: Props) {
  if (!arbitratorList) return null;
  return (
    <Block title="评委阵容：">
      <View style={styles.judges}>
        {arbitratorList.map(({ userId, name, images }, index) => (
          <Touchable key={index} style={styles.judge} onPress={() => openProfile(userId)}>
            <NetImage source={images?.[0]} style={styles.portrait} />
            <Text numberOfLines={1} style={[styles.caption, styles.link]}>
              {name}
            </Text>
          </Touchable>
        ))}
      </View>
    </Block>
  );
}

const styles = StyleSheet.create({
  counts: { flexDirection: 'row', paddingVertical: 16 },
  count: { flex: 1, alignItems: 'center', gap: 4 },
  figure: { fontSize: 22, fontWeight: '700', color: colors.red },
  caption: { fontSize: 12, color: colors.muted },
  facts: { paddingHorizontal: pageMargin2 },
  fact: {
    flexDirection: 'row',
    paddingVertical: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
  },
  label: { fontSize: 14, lineHeight: 22, color: colors.muted },
  value: { flexShrink: 1, fontSize: 14, lineHeight: 22 },
  link: { color: colors.blue },
  judges: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8, rowGap: 12 },
  judge: { width: JUDGE_SIDE, alignItems: 'center', gap: 5 },
  portrait: { width: JUDGE_SIDE, height: JUDGE_SIDE, borderRadius: 4 },
});
