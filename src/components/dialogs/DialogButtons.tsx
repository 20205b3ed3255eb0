import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { commonStyles } from '../styles';
import { Divider } from '../widgets/Divider';
import { Horizontal } from '../widgets/Horizontal';
import { Text } from '../widgets/Text';
import { Touchable } from '../widgets/Touchable';

export interface DialogButtonsProps {
  cancelText?: string;
  confirmText?: string;
  onCancel?: () => unknown;
  onConfirm?: () => unknown;
  /** Each replaces its label's style. */
  cancelStyle?: StyleProp<TextStyle>;
  confirmStyle?: StyleProp<TextStyle>;
  /** Replaces the style of both cells, the line between them included. */
  btnStyle?: StyleProp<ViewStyle>;
  /** Laid over the line above the buttons. */
  ruleStyle?: StyleProp<ViewStyle>;
}

interface Props extends DialogButtonsProps {
  height?: number;
  /** Leaves the cancel button out. */
  single?: boolean;
}

const RULE_COLOR = '#e2e2e2';

/** The foot of a dialog: a line, then cancel and confirm in cells of equal width. */
export function DialogButtons(props: Props) {
  const {
    cancelText,
    confirmText,
    onCancel,
    onConfirm,
    cancelStyle,
    confirmStyle,
    height = 40,
    single,
  } = props;
  const cell = [commonStyles.fill, commonStyles.center, { height }, props.btnStyle ?? styles.parted];
  return (
    <View style={styles.foot}>
      <Divider color={RULE_COLOR} style={props.ruleStyle} />
      <Horizontal>
        {!single && (
          <Touchable style={cell} onPress={onCancel}>
            <Text style={cancelStyle ?? styles.label}>{cancelText || '取消'}</Text>
          </Touchable>
        )}
        <Touchable style={[cell, styles.last]} onPress={onConfirm}>
          <Text style={confirmStyle ?? styles.label}>{confirmText || '确定'}</Text>
        </Touchable>
      </Horizontal>
    </View>
  );
}

const styles = StyleSheet.create({
  foot: { alignSelf: 'stretch' },
  parted: { borderRightWidth: StyleSheet.hairlineWidth, borderRightColor: RULE_COLOR },
  last: { borderRightWidth: 0 },
  label: { fontSize: 15, color: '#007aff' },
});
