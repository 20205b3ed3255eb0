/*
 * Lays a transparent navigation bar over a fading background that follows the scroll offset.
 * `FadingTopBar` hands down `filled`, from which the title, theme and button colour are derived
 * together.
 */
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import { StyleSheet } from 'react-native';
import { BarButton } from '@/components/bars/BarButton';
import { barInk } from '@/components/bars/BarRow';
import { FadingTopBar, type ScrollOffset } from '@/components/tabs/FadingTopBar';
import { CommonWithoutBottomLineNavBar } from '@/components/uiKit';

type Props = { offset: ScrollOffset; isOwner: boolean; onEdit: () => unknown; onMore: () => unknown };

const FADE_DISTANCE = 252;

export function SetTopBar({ offset, isOwner, onEdit, onMore }: Props) {
  // The owner's button has a label and no icon, and the object is spread into `BarButton` as it
  // is, so its keys must match that component's props.
  const button = isOwner
    ? { label: '编辑', onPress: onEdit }
    : { label: '更多', icon: Ellipsis, onPress: onMore };
  return (
    <FadingTopBar offset={offset} from={0} to={FADE_DISTANCE}>
      {(filled) => {
        // The button's ink comes from the same theme as the bar, so the two cannot disagree when
        // `filled` flips.
        const theme = filled ? 'white' : 'black';
        return (
          <CommonWithoutBottomLineNavBar
            back
            theme={theme}
            title={filled ? '图集' : ''}
            style={styles.bar}
            renderRightView={() => <BarButton {...button} color={barInk(theme)} />}
          />
        );
      }}
    </FadingTopBar>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: 'transparent' },
});
