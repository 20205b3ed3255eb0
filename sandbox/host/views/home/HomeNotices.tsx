/*
 * Turns through the home record's notices one at a time, upwards or downwards in a small strip,
 * and opens the tapped one as a banner. Swiping is off, so the strip moves by its timer of four
 * seconds. The titles are cut to one line because a page has a fixed height.
 */
import Volume2 from 'lucide-react-native/icons/volume-2';
import { StyleSheet, Text, View } from 'react-native';
import { colors } from '@/assets/colors';
import { windowWidth } from '@/components/metrics';
import { Carousel } from '@/components/tabs/Carousel';
import { Touchable } from '@/components/uiKit';
import type { HomeViewProps } from '@/features/home/page/hostViews';
import { listOf, useHomeRecord, useHostPages } from './homeRecord';

/**
 * Shared by the carousel and each notice, so that one notice fills one page exactly. In a window
 * of 375 the strip is 351 wide, and centring leaves 12 on either side.
 */
const PAGE = { width: windowWidth - 24, height: 40 };

export function HomeNotices({ data, style }: HomeViewProps) {
  const { notices } = useHomeRecord(data);
  const { openBanner } = useHostPages();
  return (
    <View style={style}>
      <Carousel {...PAGE} vertical loop autoplayMs={4000} swipeEnabled={false} style={styles.strip}>
        {listOf(notices).map((notice, index) => (
          <Touchable key={index} style={[PAGE, styles.notice]} onPress={() => openBanner(notice)}>
            <Volume2 size={17} color={colors.accent} />
            <Text numberOfLines={1} style={styles.title}>
              {notice.title}
            </Text>
          </Touchable>
        ))}
      </Carousel>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { alignSelf: 'center', borderRadius: 10, backgroundColor: colors.white },
  notice: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12 },
  title: { flex: 1, fontSize: 13, color: colors.text },
});
