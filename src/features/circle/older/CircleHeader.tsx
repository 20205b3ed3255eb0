import { StyleSheet, View } from 'react-native';
import { useAppState } from '@/app/store/useAppState';
import { colors } from '@/components/styles';
import { NavBar, Root, SectionHeading, Strip, Text } from '@/components/uiKit';
import { openCircle } from '@/features/feed/actions/open';
import { isIOS } from '@/platform/os';
import { openAllTopics } from '../circlePages';
import { TopicChip } from '../components/TopicChip';

const ROWS = [0, 1];

/** The hot circles as two rows of chips. */
export function CircleHeader() {
  const circles = useAppState().circleTopics ?? [];
  return (
    <Root white>
      <Text style={styles.title}>圈子</Text>
      <SectionHeading title="热门话题" link="全部话题" style={styles.heading} onLink={openAllTopics} />
      <Strip style={styles.strip}>
        <View style={styles.rows}>
          {ROWS.map((row) => {
            const own = circles.filter((_, index) => index % ROWS.length === row);
            return (
              <View key={row} style={[styles.row, isIOS && own.length > 0 && styles.card]}>
                {own.map((topic, index) => (
                  <TopicChip
                    key={index}
                    topic={topic}
                    withPicture
                    onPress={() => openCircle(topic.topicId)}
                  />
                ))}
              </View>
            );
          })}
        </View>
      </Strip>
    </Root>
  );
}

const styles = StyleSheet.create({
  title: {
    marginTop: NavBar.statusBarH + 12,
    marginHorizontal: 15,
    fontSize: 26,
    fontWeight: '700',
    color: colors.ink,
  },
  heading: { paddingHorizontal: 15 },
  strip: { flexGrow: 0 },
  rows: { alignItems: 'flex-start', gap: 10, paddingTop: 6, paddingHorizontal: 15, paddingBottom: 15 },
  row: { flexDirection: 'row', gap: 8 },
  card: {
    padding: 6,
    borderRadius: 12,
    backgroundColor: colors.white,
    boxShadow: '0 2px 8px rgba(0,0,0,0.1)',
  },
});
