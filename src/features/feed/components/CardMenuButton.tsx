/*
 * Draws the small arrow in a card's corner and, when pressed, measures where it stands and sends
 * that place over the event bus with the post and its `collect` callback. The event name chosen by
 * the card decides which listener is addressed.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { useRef } from 'react';
import { StyleSheet, type View } from 'react-native';
import { EventBus } from '@/app/eventBus';
import { colors, commonStyles } from '@/components/styles';
import { Touchable } from '@/components/uiKit';
import type { FeedMenuEvent, FeedMenuRequest } from '../menus/menuTypes';

interface Props extends Pick<FeedMenuRequest, 'feed' | 'collect'> {
  event: FeedMenuEvent;
}

/** Asks the page, which holds one menu for all its cards, to show it here. */
export function CardMenuButton({ event, feed, collect }: Props) {
  const button = useRef<View>(null);
  // The event leaves from the measuring callback, so the position is that of the moment of the
  // press, after any scrolling. Without a mounted view nothing is sent.
  const requestMenu = () =>
    button.current?.measure((_x, _y, _width, _height, pageX, pageY) =>
      EventBus.fire(event, { pageX, pageY, feed, collect }),
    );
  return (
    <Touchable
      ref={button}
      accessibilityLabel="更多操作"
      style={[commonStyles.center, styles.button]}
      onPress={requestMenu}
    >
      <ChevronDown size={18} color={colors.muted} strokeWidth={1.8} />
    </Touchable>
  );
}

/**
 * Lies over the card and takes no room in its layout.
 */
const styles = StyleSheet.create({
  button: { position: 'absolute', top: 8, right: 3, width: 41, height: 36 },
});
