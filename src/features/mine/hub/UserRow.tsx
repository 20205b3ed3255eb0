/*
 * Draws one pressable row for a user: a ringed avatar, a name with an identity mark beside it, and
 * a note below. Picture, badge and completion come from the user record, while name and note are
 * handed in by the caller. A completion bar is added under the note when the record belongs to a
 * tattooist and its percentage is below 100.
 */
import { StyleSheet, View } from 'react-native';
import type { UserInfo } from '@/app/records/user';
import { isTattoo } from '@/app/roles';
import { Badge } from '@/assets/badges/Badge';
import { colors, commonStyles } from '@/components/styles';
import { Avatar, TattooIdentify, Text, Touchable } from '@/components/uiKit';
import { SOFT_WHITE } from './MineHeader';

interface Props {
  user: UserInfo;
  name?: string;
  note?: string;
  onPress: () => unknown;
}

/**
 * Serves both as the threshold that hides the bar and as the track's width, so one percent is one
 * point of fill: 60 fills 60 of the 100 points.
 */
const COMPLETE = 100;

function CompletionBar({ percentage }: { percentage: number }) {
  return (
    <View style={[commonStyles.row, styles.completion]}>
      <View style={styles.track}>
        <View style={[styles.fill, { width: Number(percentage) }]} />
      </View>
      <Text style={styles.percentage}>{`资料待完善 ${percentage}%`}</Text>
    </View>
  );
}

export function UserRow({ user, name, note, onPress }: Props) {
  // A missing percentage counts as 0, so a tattooist without one gets an empty bar rather than
  // none.
  const percentage = user.percentage ?? 0;
  return (
    <Touchable activeOpacity={0.8} style={[commonStyles.row, styles.row]} onPress={onPress}>
      <View style={styles.ring}>
        <Avatar source={user.avatar} diameter={70} />
        {!!user.v && <Badge kind="realName" size={18} style={styles.tick} />}
      </View>
      <View style={styles.texts}>
        <View style={commonStyles.row}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <TattooIdentify userInfo={user} />
        </View>
        <Text numberOfLines={1} style={styles.note}>
          {note}
        </Text>
        {isTattoo(user) && percentage < COMPLETE && <CompletionBar percentage={percentage} />}
      </View>
    </Touchable>
  );
}

/**
 * The ring's radius of 37 is half of its width, which is the 70-point avatar plus 2 points of
 * padding on either side.
 */
const styles = StyleSheet.create({
  row: { gap: 14, paddingHorizontal: 20, paddingTop: 2 },
  ring: { padding: 2, borderRadius: 37, backgroundColor: 'rgba(255,255,255,0.3)' },
  tick: { position: 'absolute', right: 1, bottom: 1 },
  texts: { flex: 1, gap: 5 },
  name: { flexShrink: 1, fontSize: 20, fontWeight: 'bold', color: colors.white },
  note: { fontSize: 13, color: SOFT_WHITE },
  completion: { gap: 8 },
  track: { width: COMPLETE, height: 4, borderRadius: 2, backgroundColor: 'rgba(255,255,255,0.2)' },
  fill: { height: 4, borderRadius: 2, backgroundColor: colors.accent },
  percentage: { fontSize: 11, color: colors.accentSoft },
});
