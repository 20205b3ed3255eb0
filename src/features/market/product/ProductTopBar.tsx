/*
 * Draws the back button and, if a handler is given, the share button in a bar that fades with the
 * page's scroll offset. The two heights are exported for layouts that must make room for the bar.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import Share2 from 'lucide-react-native/icons/share-2';
import { StyleSheet } from 'react-native';
import { useNav } from '@/app/navigation/ScreenNav';
import { linelessBarMetrics } from '@/components/metrics';
import { commonStyles } from '@/components/styles';
import { FadingTopBar, type ScrollOffset } from '@/components/tabs/FadingTopBar';
import { IconButton } from '@/components/uiKit';

interface Props {
  /**
   * The same object that the page's scroll view feeds. A separate one would leave the bar unmoved.
   */
  offset: ScrollOffset;
  /** Without it there is no share button. */
  onShare?: () => unknown;
}

export const STATUS_BAR_HEIGHT = linelessBarMetrics.newStatusBarHeight;
/**
 * The status bar's height returns as top padding, which leaves 50 for the buttons. With a status
 * bar of 24 the bar is 74 high.
 */
export const TOP_BAR_HEIGHT = STATUS_BAR_HEIGHT + 50;

/** Floats over a product page's pictures, and turns white as they scroll away. */
export function ProductTopBar({ offset, onShare }: Props) {
  const nav = useNav();
  // The fade runs over offsets 0 to 252. The buttons have a translucent white ground of their own,
  // which sets them off from a picture while the bar is still clear.
  return (
    <FadingTopBar offset={offset} from={0} to={252} style={[commonStyles.row, styles.bar]}>
      {() => (
        <>
          <IconButton icon={ChevronLeft} label="返回" size={24} style={styles.button} onPress={nav.close} />
          {onShare && (
            <IconButton icon={Share2} label="分享" size={18} style={styles.button} onPress={onShare} />
          )}
        </>
      )}
    </FadingTopBar>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: TOP_BAR_HEIGHT,
    justifyContent: 'space-between',
    paddingTop: STATUS_BAR_HEIGHT,
    paddingHorizontal: 12,
  },
  button: { width: 32, height: 32, borderRadius: 16, backgroundColor: 'rgba(255,255,255,0.85)' },
});
