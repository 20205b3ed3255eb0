/*
 * Rotates the notices vertically, one every two seconds, between a speaker icon and an arrow. The
 * parent mounts it only for a list that isn't empty. A press opens the notice that is showing and
 * counts the usage event.
 */
import Volume2 from 'lucide-react-native/icons/volume-2';
import { StyleSheet, View } from 'react-native';
import type { AdBanner } from '@/app/records/adBanner';
import { colors, commonStyles } from '@/components/styles';
import { Carousel } from '@/components/tabs/Carousel';
import { Arrow, Text, Touchable } from '@/components/uiKit';
import { counted } from '@/app/counted';
import { BLOCK_MARGIN, BLOCK_WIDTH } from './layout';
import { AdPlace, openAd } from '@/app/ads/openAd';

interface Props {
  notices: AdBanner[];
}

/**
 * Shared by the carousel and each notice, so one notice fills one step of the rotation. Two title
 * lines of 17 fit into it.
 */
const HEIGHT = 40;
/**
 * Taken off the carousel's width: 24 for the strip's padding, 17 for the speaker, and 31 for the
 * arrow and the gaps. A window 375 wide leaves 351 - 72 = 279 for the text.
 */
const ICONS_WIDTH = 72;

/** Android's notices; on iOS the host draws them. */
export function Notices({ notices }: Props) {
  // The type is passed as text here, unlike for the floating ad, and a notice without a type
  // passes undefined.
  return (
    <View style={[commonStyles.row, styles.strip]}>
      <Volume2 size={17} color={colors.accent} />
      <Carousel vertical loop autoplayMs={2000} height={HEIGHT} width={BLOCK_WIDTH - ICONS_WIDTH}>
        {notices.map((notice, index) => (
          <Touchable
            key={index}
            style={styles.notice}
            onPress={counted('home_advert', () => openAd(AdPlace.notice, notice, notice.type?.toString()))}
          >
            <Text numberOfLines={2} style={styles.title}>
              {notice.title}
            </Text>
          </Touchable>
        ))}
      </Carousel>
      <Arrow />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    justifyContent: 'space-between',
    marginHorizontal: BLOCK_MARGIN,
    marginBottom: 18,
    paddingHorizontal: 12,
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  notice: { height: HEIGHT, justifyContent: 'center' },
  title: { fontSize: 13, lineHeight: 17 },
});
