import { StyleSheet, View } from 'react-native';
import type { Topic } from '@/app/records/topic';
import { colors } from '@/components/styles';
import { Grid, Text, Touchable } from '@/components/uiKit';
import { CircleIcon } from '../components/CircleIcon';
import { UnreadBadge } from '../components/UnreadBadge';
import { CELL } from './sections';

export function CircleGridCell({ topic }: { topic: Topic }) {
  return (
    <View style={styles.cell}>
      <View>
        <CircleIcon pictures={topic.thumbUrlList} size={46} radius={8} />
        <UnreadBadge count={topic.unreadCount} />
      </View>
      <Text numberOfLines={1} style={styles.name}>
        {topic.originalTitle}
      </Text>
      <Text numberOfLines={1} style={styles.members}>{`${topic.follower_count ?? 0}人加入`}</Text>
    </View>
  );
}

export type CircleGridProps = { circles: Topic[]; onOpen: (topic: Topic) => unknown };

export function CircleGrid({ circles, onOpen }: CircleGridProps) {
  return (
    <Grid>
      {circles.map((topic, index) => (
        <Touchable key={index} onPress={() => onOpen(topic)}>
          <CircleGridCell topic={topic} />
        </Touchable>
      ))}
    </Grid>
  );
}

const styles = StyleSheet.create({
  cell: { ...CELL, alignItems: 'center', paddingTop: 8 },
  name: { maxWidth: 84, marginTop: 8, fontSize: 13, color: colors.ink },
  members: { marginTop: 2, fontSize: 10, color: colors.muted },
});
