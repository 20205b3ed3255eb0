/*
 * Draws popular topics as a grid of small cells under a heading that links to all topics. The
 * cells follow the order of `data`, and a tap opens the topic through the same `openCircle` that
 * circles use.
 */
import { StyleSheet, View } from 'react-native';
import type { Topic } from '@/app/records/topic';
import { ScreenBackground } from '@/assets/brand/ScreenBackground';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { Grid, SectionHeading, Text, Touchable } from '@/components/uiKit';
import { openCircle } from '@/features/feed/actions/open';
import { openAllTopics } from '../circlePages';
import { CircleIcon } from '../components/CircleIcon';

/**
 * A topic without `joinNum` reads as 0 members.
 */
export function HotTopicsGrid({ data }: { data: Topic[] }) {
  return (
    <View style={styles.panel}>
      <ScreenBackground />
      <SectionHeading light title="热门话题" link="全部话题" style={styles.heading} onLink={openAllTopics} />
      <Grid>
        {data.map(({ topicId, imgUrlList, originalTitle, joinNum = 0 }, index) => (
          <Touchable key={index} style={[commonStyles.row, styles.cell]} onPress={() => openCircle(topicId)}>
            <CircleIcon pictures={imgUrlList} size={36} />
            <View style={commonStyles.fill}>
              <Text numberOfLines={1} style={styles.name}>
                {originalTitle}
              </Text>
              <Text style={styles.members}>{`${joinNum}人参与`}</Text>
            </View>
          </Touchable>
        ))}
      </Grid>
    </View>
  );
}

/**
 * Two cells share a line and leave 2 points spare: at a width of 375 each takes 186.5, together
 * 373. The panel has no side padding, so the heading and the cells bring their own 15.
 */
const styles = StyleSheet.create({
  panel: { paddingBottom: 10 },
  heading: { paddingHorizontal: 15 },
  cell: { width: windowWidth / 2 - 1, gap: 10, paddingVertical: 8, paddingLeft: 15 },
  name: { fontSize: 14, color: colors.white },
  members: { marginTop: 2, fontSize: 11, color: colors.muted },
});
