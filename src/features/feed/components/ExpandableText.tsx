import { Component } from 'react';
import {
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type StyleProp,
  type TextProps,
  type TextStyle,
} from 'react-native';
import { Text, Touchable } from '@/components/uiKit';

interface Props extends Omit<TextProps, 'onLayout'> {
  /** The lines shown while closed. */
  numberOfLines: number;
  expandTextStyle?: StyleProp<TextStyle>;
}

interface State {
  given?: Props;
  /** Counts the texts measured. A new text view for each makes sure that its layout is reported. */
  round: number;
  fullHeight?: number;
  clippedHeight?: number;
  presses: number;
}

/** A clipped text. It is laid out whole and then clipped, and offers a toggle only when the heights differ. */
export class ExpandableText extends Component<Props, State> {
  override state: State = { round: 0, presses: 0 };

  /** Every redraw of the parent closes it. The same child keeps its heights, which spares a flicker. */
  static getDerivedStateFromProps(props: Props, { given, round }: State): Partial<State> | null {
    if (props === given) return null;
    const closed = { given: props, presses: 0 };
    if (props.children === given?.children && props.numberOfLines === given?.numberOfLines) return closed;
    return { ...closed, round: round + 1, fullHeight: undefined, clippedHeight: undefined };
  }

  override render() {
    const { numberOfLines, expandTextStyle, ...text } = this.props;
    const { round, fullHeight, clippedHeight, presses } = this.state;
    const isOpen = presses % 2 === 1;
    const hidesText = fullHeight && clippedHeight && fullHeight - clippedHeight > 1;
    const closedLabel = presses === 0 ? '展开' : '全文';
    return (
      <View style={styles.block}>
        <Text
          {...text}
          key={round}
          numberOfLines={fullHeight && !isOpen ? numberOfLines : undefined}
          onLayout={this._onLayout}
        />
        {hidesText ? (
          <Touchable hitSlop={8} style={styles.toggle} onPress={this._toggle}>
            <Text style={[text.style, styles.label, expandTextStyle]}>{isOpen ? '收起' : closedLabel}</Text>
          </Touchable>
        ) : null}
      </View>
    );
  }

  private readonly _onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { height } = nativeEvent.layout;
    // A page that is not shown reports no height.
    if (!height) return;
    this.setState(({ fullHeight, clippedHeight }) => {
      if (clippedHeight || height === fullHeight) return null;
      return fullHeight ? { fullHeight, clippedHeight: height } : { fullHeight: height, clippedHeight };
    });
  };

  private readonly _toggle = () => this.setState(({ presses }) => ({ presses: presses + 1 }));
}

const styles = StyleSheet.create({
  block: { marginBottom: 8 },
  toggle: { alignSelf: 'flex-start' },
  label: { color: 'blue' },
});
