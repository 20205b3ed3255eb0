/*
 * Draws the panel of popular circles: a heading that leads to the circle classes, and a white card
 * with one row per circle. The rows keep the order of `circles`, so the caller decides the
 * ranking, and a tap opens the circle by its `topicId`.
 */
import { StyleSheet, View } from 'react-native';
import type { Topic } from '@/app/records/topic';
import { ScreenBackground } from '@/assets/brand/ScreenBackground';
import { countTrans } from '@/components/countFormat';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { Arrow, RedTag, SectionHeading, Text, Touchable } from '@/components/uiKit';
import { openCircle } from '@/features/feed/actions/open';
import { openCircleClass } from '../circlePages';
import { CircleIcon } from '../components/CircleIcon';

/**
 * Counts places, not popularity: the rows at index 0 and 1 get the tag, whatever their numbers
 * are.
 */
const MARKED_HOT = 2;

export function CommonTopicsBlock({ circles }: { circles: Topic[] }) {
  return (
    <View style={styles.panel}>
      <ScreenBackground />
      <SectionHeading light title="热门圈子" onLink={openCircleClass} />
      <View style={styles.card}>
        {circles.map(({ topicId, imgUrlList, originalTitle, follower_count, feedNum }, index) => (
          <Touchable key={index} style={[commonStyles.row, styles.row]} onPress={() => openCircle(topicId)}>
            <CircleIcon pictures={imgUrlList} size={47} />
            <View style={commonStyles.fill}>
              <View style={commonStyles.row}>
                <Text numberOfLines={1} style={styles.name}>
                  {originalTitle}
                </Text>
                {index < MARKED_HOT && <RedTag>热</RedTag>}
              </View>
              <Text
                style={styles.counts}
              >{`${countTrans(follower_count)}人加入 | ${countTrans(feedNum)}条动态`}</Text>
            </View>
            <Arrow />
          </Touchable>
        ))}
      </View>
    </View>
  );
}

/**
 * Computed once on loading, from the window width of that moment. Of the 180 taken from a name, 54
 * are side paddings, 47 the picture and 24 the two gaps, which leaves 55 for the tag, its margin
 * and the arrow.
 */
const styles = StyleSheet.create({
  panel: { paddingTop: 4, paddingHorizontal: 15, paddingBottom: 18 },
  card: { paddingVertical: 4, borderRadius: 10, backgroundColor: colors.white },
  row: { height: 65, gap: 12, paddingHorizontal: 12 },
  name: { maxWidth: windowWidth - 180, marginRight: 6, fontSize: 15, fontWeight: '600', color: colors.ink },
  counts: { marginTop: 5, fontSize: 11, color: colors.muted },
});
