import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { inGroupsOf } from '@/app/lists';
import { isOne } from '@/app/records/common';
import type { Topic } from '@/app/records/topic';
import { countTrans } from '@/components/countFormat';
import { colors, commonStyles } from '@/components/styles';
import { Carousel } from '@/components/tabs/Carousel';
import { PillButton, Text, Touchable } from '@/components/uiKit';
import { CircleIcon } from '../components/CircleIcon';
import { CARD_INSET, CARD_WIDTH } from './CirclesCard';

type Actions = { onOpen: (topic: Topic) => unknown; onToggle: (topic: Topic) => unknown };

const ROWS_PER_PAGE = 3;
const ROW_HEIGHT = 88;

function RecommendedRow({ topic, onOpen, onToggle }: Actions & { topic: Topic }) {
  const joined = isOne(topic.isFollow);
  return (
    <Touchable holdsButtons style={[commonStyles.row, styles.row]} onPress={() => onOpen(topic)}>
      {topic.thumbUrlList?.length ? <CircleIcon pictures={topic.thumbUrlList} size={76} radius={10} /> : null}
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {topic.originalTitle}
        </Text>
        <Text numberOfLines={1} style={styles.desc}>
          {topic.desc}
        </Text>
        <Text numberOfLines={1} style={styles.counts}>
          {`${countTrans(topic.follower_count)}人加入  |  ${countTrans(topic.feedNum)}条动态`}
        </Text>
      </View>
      <PillButton text={joined ? '已加入' : '加入'} quiet={joined} onPress={() => onToggle(topic)} />
    </Touchable>
  );
}

/** Pages of three circles, with a dot for each page. */
export function RecommendedCircles({ circles, ...actions }: Actions & { circles: Topic[] }) {
  const [currentPage, setCurrentPage] = useState(0);
  const pages = inGroupsOf(ROWS_PER_PAGE, circles);
  const activeDot = Math.min(currentPage, pages.length - 1);
  return (
    <>
      <Carousel
        width={CARD_WIDTH}
        height={(pages[0]?.length ?? 0) * ROW_HEIGHT}
        onIndexChange={setCurrentPage}
      >
        {pages.map((rows, page) => (
          <View key={page}>
            {rows.map((topic, index) => (
              <RecommendedRow key={index} topic={topic} {...actions} />
            ))}
          </View>
        ))}
      </Carousel>
      <View style={styles.dots}>
        {pages.map((_, page) => (
          <View key={page} style={[styles.dot, page === activeDot && styles.activeDot]} />
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { height: ROW_HEIGHT, gap: 12, paddingHorizontal: CARD_INSET },
  texts: { flex: 1, gap: 5 },
  name: { fontSize: 15, fontWeight: '600', color: colors.ink },
  desc: { fontSize: 12, color: colors.secondary },
  counts: { fontSize: 11, color: colors.muted },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 4, marginTop: 8 },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: colors.mist },
  activeDot: { width: 9, backgroundColor: colors.accent },
});
