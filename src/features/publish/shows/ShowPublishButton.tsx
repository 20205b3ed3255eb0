/*
 * A floating button that moves itself along the right edge according to the scroll events it is
 * given. The owner must pass on the start of a drag as well as the scrolling, because the
 * direction is judged against the place where the drag began.
 */
import Camera from 'lucide-react-native/icons/camera';
import { Component } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { PillButton, type ScrollEvent } from '@/components/uiKit';

/**
 * At -65 the 107 wide button still shows 42 at the edge, so it can be pressed while hidden.
 */
const RIGHT = { shown: 8, hidden: -65 };
const SLIDE_MS = 200;

/** Slides away while the user moves down a list, and back when they move up. Its owner passes on the list's events. */
export class ShowPublishButton extends Component<{ onPress: () => unknown }> {
  private readonly right = new Animated.Value(RIGHT.shown);
  private hiddenBtn = false;
  private dragStart = 0;

  onScrollBeginDrag({ nativeEvent }: ScrollEvent) {
    this.dragStart = nativeEvent.contentOffset.y;
  }

  onScroll({ nativeEvent }: ScrollEvent) {
    const offset = nativeEvent.contentOffset.y;
    // With a drag begun at 300, offset 301 hides the button and 299 brings it back. Offset 300
    // changes nothing, and neither does moving further the same way, so the animation starts once
    // per turn.
    const turnsAround = this.hiddenBtn ? offset < this.dragStart : offset > this.dragStart;
    if (!turnsAround) return;
    this.hiddenBtn = !this.hiddenBtn;
    const toValue = this.hiddenBtn ? RIGHT.hidden : RIGHT.shown;
    // The native driver cannot animate `right`, a layout property.
    Animated.timing(this.right, { toValue, duration: SLIDE_MS, useNativeDriver: false }).start();
  }

  override render() {
    return (
      <Animated.View style={[styles.holder, { right: this.right }]}>
        <PillButton
          floating
          text="我要秀"
          accessibilityLabel="发布"
          icon={Camera}
          height={41}
          style={styles.button}
          onPress={this.props.onPress}
        />
      </Animated.View>
    );
  }
}

const styles = StyleSheet.create({
  holder: { position: 'absolute', bottom: 50 },
  button: { width: 107 },
});
