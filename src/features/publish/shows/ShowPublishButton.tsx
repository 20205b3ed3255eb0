import Camera from 'lucide-react-native/icons/camera';
import { Component } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable, type ScrollEvent } from '@/components/uiKit';
import { publishColors } from '../publishColors';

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
    const turnsAround = this.hiddenBtn ? offset < this.dragStart : offset > this.dragStart;
    if (!turnsAround) return;
    this.hiddenBtn = !this.hiddenBtn;
    const toValue = this.hiddenBtn ? RIGHT.hidden : RIGHT.shown;
    Animated.timing(this.right, { toValue, duration: SLIDE_MS, useNativeDriver: false }).start();
  }

  override render() {
    return (
      <Animated.View style={[styles.holder, { right: this.right }]}>
        <Touchable
          accessibilityLabel="发布"
          activeOpacity={0.85}
          style={[commonStyles.row, styles.button]}
          onPress={this.props.onPress}
        >
          <Camera size={19} color={colors.white} />
          <Text style={styles.text}>我要秀</Text>
        </Touchable>
      </Animated.View>
    );
  }
}

const styles = StyleSheet.create({
  holder: { position: 'absolute', bottom: 50 },
  button: {
    gap: 9,
    width: 107,
    height: 41,
    paddingLeft: 15,
    borderRadius: 21,
    backgroundColor: publishColors.accent,
    boxShadow: '0 3px 10px rgba(0, 0, 0, 0.3)',
  },
  text: { fontSize: 15, fontWeight: 'bold', color: colors.white },
});
