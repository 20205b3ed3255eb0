import { memo } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { inGroupsOf } from '@/app/lists';
import type { Topic, TopicClassify } from '@/app/records/topic';
import { colors } from '@/components/styles';
import { NetImage, Text, Touchable } from '@/components/uiKit';
import { useEndlessDrift } from '@/platform/useEndlessDrift';
import { openCircle } from '@/features/feed/actions/open';
import { openCircleClass } from '../circlePages';
import { CARD_INSET, CirclesCard } from './CirclesCard';
import { makeArray, STRIP_LENGTH } from './grouping';

const ROWS = 2;
const COLUMN_WIDTH = 230;
const LAP_WIDTH = (COLUMN_WIDTH * STRIP_LENGTH) / ROWS;
const LAP_MS = 100_000;
/** A phone measures a cell where it lay when the lap began, and drops a tap that moves outside of that. */
const ANYWHERE_IN_LAP = { left: LAP_WIDTH, right: LAP_WIDTH };

function StripCell({ topic }: { topic: Topic }) {
  return (
    <Touchable
      pressRetentionOffset={ANYWHERE_IN_LAP}
      style={styles.cell}
      onPress={() => openCircle(topic.topicId)}
    >
      <NetImage source={topic.imgUrlList?.[0]} style={styles.cover} />
      <Text numberOfLines={1} style={styles.name}>
        {topic.originalTitle}
      </Text>
      <Text numberOfLines={1} style={styles.desc}>
        {topic.desc}
      </Text>
    </Touchable>
  );
}

/** A card for each class, whose circles drift by. One clock moves them all. */
export const ClassStrips = memo(function ClassStrips({ classes }: { classes: TopicClassify[] }) {
  const drift = useEndlessDrift('X', -LAP_WIDTH, LAP_MS);
  return classes.map(({ _id, name, topicList }, index) => {
    const pairs = inGroupsOf(ROWS, makeArray(topicList ?? []));
    return (
      <CirclesCard key={index} title={name} onShowAll={() => openCircleClass(_id)}>
        <Animated.View style={[styles.strip, drift]}>
          {/* A lap ends where the second copy looks just like the start. */}
          {[...pairs, ...pairs].map((pair, column) => (
            <View key={column} style={styles.column}>
              {pair.map((topic, row) => (
                <StripCell key={row} topic={topic} />
              ))}
            </View>
          ))}
        </Animated.View>
      </CirclesCard>
    );
  });
});

const styles = StyleSheet.create({
  strip: { width: 2 * LAP_WIDTH, flexDirection: 'row', marginLeft: CARD_INSET },
  column: { width: COLUMN_WIDTH, gap: 14 },
  cell: { width: 215 },
  cover: { width: 215, height: 140, borderRadius: 8, backgroundColor: colors.line },
  name: { marginTop: 8, fontSize: 14, fontWeight: '600', color: colors.ink },
  desc: { marginTop: 3, fontSize: 12, color: colors.muted },
});
