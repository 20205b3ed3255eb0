/*
 * Shows the four phases of a contest group as a row of tiles joined by arrows, with dates below. A
 * tile's status is compared with the group's to choose its look, while its position picks its
 * period from `group.time`. Sizes are derived from the window width, so the row fits on one line.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { phaseColors } from '@/assets/workVote/contestColors';
import { MotifGround } from '@/assets/workVote/MotifGround';
import { dateStrFormat } from '@/components/dateFormat';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { Arrow, Text } from '@/components/uiKit';
import { periodText } from '../components/groupCardRules';
import { GroupStatus, type WorkVote } from '../types';

const DATE = 'M.DD日';
/**
 * Four tiles take the window width less 108, and three arrows of 24 add 72, which leaves 36 over.
 * In a window of 360 a tile is 63 wide and the row 252 + 72 = 324.
 */
const TILE_WIDTH = (windowWidth - 108) / 4;
/**
 * Keeps the proportion of 135 to 80: a tile 63 wide is about 37 high.
 */
const TILE_HEIGHT = (TILE_WIDTH * 80) / 135;
const GAP = 24;

/**
 * The order counts twice, on the screen and as the index into `group.time`. A phase moved or
 * inserted here would show the dates of another.
 */
const PHASES = [
  { label: '报名中', status: GroupStatus.signUp, color: phaseColors.signUp, motif: 'swallow' },
  { label: '上交作品', status: GroupStatus.upload, color: phaseColors.upload, motif: 'compass' },
  { label: '评选中', status: GroupStatus.scoring, color: phaseColors.scoring, motif: 'eye' },
  { label: '奖项公布', status: GroupStatus.voting, color: phaseColors.voting, motif: 'rose' },
] as const;

/**
 * The look of a phase that is not the current one, be it past or still to come.
 */
const RESTING = { color: '#838383', motif: 'mandala' } as const;

export function PhaseBar({ group }: { group: WorkVote }) {
  return (
    <View style={styles.bar}>
      {PHASES.map((phase, index) => {
        // A group that has not started matches none of the four, so all tiles rest.
        const isCurrent = phase.status === group.status;
        const { color, motif } = isCurrent ? phase : RESTING;
        // Undefined when the group has no times or fewer than there are phases.
        const period = group.time?.[index];
        return (
          <Fragment key={phase.label}>
            {index > 0 && (
              <View style={[commonStyles.center, styles.arrow]}>
                <Arrow size={14} />
              </View>
            )}
            <View aria-selected={isCurrent} style={styles.phase}>
              <View style={[commonStyles.center, styles.tile]}>
                <MotifGround
                  width={TILE_WIDTH}
                  height={TILE_HEIGHT}
                  color={color}
                  motif={motif}
                  strength={0.15}
                />
                <Text style={styles.label}>{phase.label}</Text>
              </View>
              <Text style={[styles.dates, { color: isCurrent ? color : colors.muted }]}>
                {phase.status === GroupStatus.voting
                  ? dateStrFormat(period?.startTime, DATE)
                  : periodText(period, DATE)}
              </Text>
            </View>
          </Fragment>
        );
      })}
    </View>
  );
}

/**
 * The dates are 22 wider than their tile and reach under the arrows. Neighbouring tiles stand 24
 * apart, so 2 remain free between two dates.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'center',
    paddingVertical: 16,
    borderBottomWidth: 8,
    borderBottomColor: colors.band,
  },
  arrow: { width: GAP, height: TILE_HEIGHT },
  phase: { width: TILE_WIDTH, alignItems: 'center', gap: 6 },
  tile: { width: TILE_WIDTH, height: TILE_HEIGHT, borderRadius: 6, overflow: 'hidden' },
  label: { fontSize: 12, fontWeight: '700', color: colors.white },
  dates: { width: TILE_WIDTH + GAP - 2, fontSize: 9, textAlign: 'center' },
});
