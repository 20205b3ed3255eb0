/*
 * Draws the two kinds of choice in the circle picker: chips for the joined circles and full rows
 * for the circles of a class. Neither keeps state; a press hands the whole topic to onSelect, and
 * the screen decides what follows.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Topic } from '@/app/records/topic';
import { colors, commonStyles } from '@/components/styles';
import { Grid, RedTag, Text, Touchable } from '@/components/uiKit';
import { TopicChip } from '../components/TopicChip';
import { CircleIcon } from '../components/CircleIcon';
import { NoJoinedCircles } from '../components/NoJoinedCircles';

type Props = { onSelect: (topic: Topic) => unknown };

/**
 * Twelve chips are still laid out at their natural height. From the thirteenth on, the grid goes
 * into an area of fixed height that scrolls.
 */
const MOST_WITHOUT_SCROLLING = 12;

export function JoinedChips({ circles, onSelect }: Props & { circles: Topic[] }) {
  if (circles.length === 0) return <NoJoinedCircles height={96} />;
  const chips = (
    <Grid style={styles.chips}>
      {circles.map((topic, index) => (
        <TopicChip key={index} topic={topic} onPress={() => onSelect(topic)} />
      ))}
    </Grid>
  );
  if (circles.length <= MOST_WITHOUT_SCROLLING) return chips;
  return <ScrollView style={styles.chipArea}>{chips}</ScrollView>;
}

/**
 * The name may shrink while the tag beside it does not, so a long name is cut to one line and the
 * tag stays visible.
 */
export function PickerRow({ topic, onSelect }: Props & { topic: Topic }) {
  return (
    <Touchable style={[commonStyles.row, styles.row]} onPress={() => onSelect(topic)}>
      <CircleIcon pictures={topic.thumbUrlList} size={46} />
      <View style={styles.texts}>
        <View style={[commonStyles.row, styles.nameLine]}>
          <Text numberOfLines={1} style={styles.name}>
            {topic.originalTitle}
          </Text>
          {topic.hot ? <RedTag>热</RedTag> : null}
        </View>
        <Text numberOfLines={1} style={styles.desc}>
          {topic.desc}
        </Text>
      </View>
    </Touchable>
  );
}

/**
 * chipArea turns off growing and shrinking because a ScrollView would otherwise flex with the
 * space around it, and its height of 150 would not hold.
 */
const styles = StyleSheet.create({
  chips: { gap: 10, paddingHorizontal: 15, paddingBottom: 6 },
  chipArea: { height: 150, flexGrow: 0, flexShrink: 0 },
  row: { gap: 10, paddingHorizontal: 15, paddingVertical: 10 },
  texts: { flex: 1, gap: 5 },
  nameLine: { gap: 6 },
  name: { flexShrink: 1, fontSize: 15, fontWeight: '500', color: colors.ink },
  desc: { fontSize: 12, color: colors.muted },
});
