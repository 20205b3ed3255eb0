/*
 * Draws the top of an explanation that has no header: a cover that runs up under the status bar,
 * and a round button that leads back. Both measure from the same status bar height, the cover
 * through its padding and the button through its position. The button is not part of the cover, so
 * a page can keep it in place while the cover scrolls away.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronsDown from 'lucide-react-native/icons/chevrons-down';
import { StyleSheet, View } from 'react-native';
import { useNav } from '@/app/navigation/ScreenNav';
import { Emblem, type CertificationKind } from '@/assets/approve/Emblem';
import { ScreenBackground } from '@/assets/brand/ScreenBackground';
import { linelessBarMetrics, scaled, windowHeight } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { IconButton, Text } from '@/components/uiKit';
import { isAndroid } from '@/platform/os';

export interface CoverProps {
  kind: CertificationKind;
  title: string;
  line: string;
}

const { newStatusBarHeight } = linelessBarMetrics;

/** Opens an explanation, under the status bar. On Android it fills the window and points onwards. */
export function Cover({ kind, title, line }: CoverProps) {
  // On Android the fixed height of the window lets the picture grow into the space between the
  // words and the chevrons. Elsewhere the cover is only as tall as its contents, with a smaller
  // emblem and no chevrons.
  return (
    <View style={[styles.cover, isAndroid && styles.whole]}>
      <ScreenBackground />
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.line}>{line}</Text>
      <View style={[commonStyles.grow, commonStyles.center, styles.picture]}>
        <Emblem kind={kind} size={scaled(isAndroid ? 230 : 170)} />
      </View>
      {isAndroid && (
        <View style={styles.onwards}>
          <ChevronsDown size={26} color={colors.cream} />
        </View>
      )}
    </View>
  );
}

/** Stands in for the header. Its disc keeps it visible over the cover and over the white page. */
export function FloatingBack() {
  const nav = useNav();
  return (
    <IconButton
      icon={ChevronLeft}
      label="返回"
      size={22}
      color={colors.white}
      style={styles.back}
      onPress={nav.close}
    />
  );
}

/**
 * The disc ends 6 + 34 = 40 below the status bar and the title starts at 60, so they stay 20
 * apart. Moving one of them needs a look at the other.
 */
const styles = StyleSheet.create({
  cover: { paddingTop: newStatusBarHeight + 60, paddingHorizontal: 26, overflow: 'hidden' },
  whole: { height: windowHeight, paddingBottom: 112 },
  title: { fontSize: 30, lineHeight: 42, fontWeight: 'bold', color: colors.white },
  line: { marginTop: 6, fontSize: 14, lineHeight: 22, color: colors.cream },
  picture: { paddingVertical: 26 },
  onwards: { alignSelf: 'center' },
  back: {
    position: 'absolute',
    top: newStatusBarHeight + 6,
    left: 12,
    width: 34,
    height: 34,
    borderRadius: 17,
    backgroundColor: 'rgba(0,0,0,0.45)',
  },
});
