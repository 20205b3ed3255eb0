/*
 * Draws a contest group as a coloured card whose look and press both depend on the group's status.
 * The look comes from a fixed table here, while the caller's `exits` say where a press leads, so
 * the same card can serve lists with different destinations. A status missing from one table may
 * still be present in the other.
 */
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { ReviewStamp } from '@/assets/marks/ReviewStamp';
import { phaseColors } from '@/assets/workVote/contestColors';
import { MotifGround, type GroundLook } from '@/assets/workVote/MotifGround';
import { windowWidth } from '@/components/metrics';
import { colors, pageMargin2 } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import { GroupStatus, type WorkVote } from '../types';
import { awardNote, type GroupExits } from './groupCardRules';

interface Props {
  group: WorkVote;
  /**
   * Sits under the title if there is a `dateLine`, otherwise takes its place at the bottom.
   */
  subtitle?: string;
  dateLine?: string;
  /** Height over width. */
  ratio: number;
  exits: GroupExits;
  onAwardNote: (text: string) => unknown;
}

/**
 * The window less a page margin on each side. At a width of 350, a ratio of 0.4 gives a height of
 * 140.
 */
const WIDTH = windowWidth - 2 * pageMargin2;

/**
 * Partial, because a status may have no entry; the card then shows its plain muted fill, without
 * motif or label.
 */
const LOOKS: Partial<Record<number, GroundLook & { label: string }>> = {
  [GroupStatus.timedOut]: { label: '已超时', color: '#8a7f7a', motif: 'moth' },
  [GroupStatus.past]: { label: '已过期', color: '#7c828c', motif: 'anchor' },
  [GroupStatus.notStarted]: { label: '未开始', color: '#6558b8', motif: 'moon' },
  [GroupStatus.signUp]: { label: '报名中', color: phaseColors.signUp, motif: 'swallow' },
  [GroupStatus.upload]: { label: '上传中', color: phaseColors.upload, motif: 'compass' },
  [GroupStatus.scoring]: { label: '打分中', color: phaseColors.scoring, motif: 'eye' },
  [GroupStatus.voting]: { label: '投票中', color: phaseColors.voting, motif: 'rose' },
  [GroupStatus.ended]: { label: '已结束', color: colors.slate, motif: 'mandala' },
};

export function GroupCard({ group, subtitle, dateLine, ratio, exits, onAwardNote }: Props) {
  const { workVoteId, title, workCommit } = group;
  // Makes '3' and 3 alike for the strict comparison below. A missing status becomes NaN, which
  // finds neither a look nor an exit.
  const status = Number(group.status);
  const look = LOOKS[status];
  // Without an exit the card is disabled.
  const exit = exits[status];
  const height = WIDTH * ratio;

  // 'awardNote' is a special value that hands the caller a text; any other exit is a route name,
  // opened with just the `workVoteId`.
  function open() {
    if (exit === 'awardNote') onAwardNote(awardNote(group));
    else if (exit) navigation.push(exit, { workVoteId });
  }

  return (
    <Touchable disabled={!exit} activeOpacity={0.85} style={[styles.card, { height }]} onPress={open}>
      {look && <MotifGround color={look.color} motif={look.motif} width={WIDTH} height={height} />}
      <View style={styles.head}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {!!dateLine && (
          <Text numberOfLines={1} style={styles.line}>
            {subtitle}
          </Text>
        )}
      </View>
      <Text numberOfLines={1} style={styles.line}>
        {dateLine || subtitle}
      </Text>
      {look && <Text style={styles.state}>{look.label}</Text>}
      {status === GroupStatus.upload && (
        <ReviewStamp kind={workCommit ? 'submitted' : 'unsubmitted'} style={styles.stamp} />
      )}
    </Touchable>
  );
}

/**
 * Hidden overflow clips the motif to the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    width: WIDTH,
    alignSelf: 'center',
    justifyContent: 'space-between',
    marginBottom: 12,
    paddingVertical: 13,
    paddingLeft: 16,
    paddingRight: 68,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.muted,
  },
  head: { gap: 3 },
  title: { fontSize: 18, fontWeight: '700', color: colors.white },
  line: { fontSize: 12, color: colors.white },
  state: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    paddingHorizontal: 12,
    borderTopLeftRadius: 10,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 24,
    fontWeight: '600',
    color: colors.white,
    backgroundColor: 'rgba(0,0,0,0.45)',
  },
  stamp: { position: 'absolute', top: 2, right: 2, opacity: 1, backgroundColor: 'rgba(0,0,0,0.6)' },
});
