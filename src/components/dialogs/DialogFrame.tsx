import X from 'lucide-react-native/icons/x';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '../styles';
import { IconButton } from '../widgets/IconButton';
import { Overlay, type OverlayProps } from './Overlay';

export interface DialogFrameProps extends OverlayProps {
  /** Laid over the box, which is white, 280 wide and rounded by 10. */
  style?: StyleProp<ViewStyle>;
  /** Laid over the backdrop. */
  wrapperStyle?: StyleProp<ViewStyle>;
  /** Adds a close icon at the top right. */
  onClose?: () => unknown;
}

/** A centred box over a dimmed screen. It never hides itself: its owner clears `visible`. */
export function DialogFrame({ style, wrapperStyle, onClose, children, ...overlay }: DialogFrameProps) {
  return (
    <Overlay onBackKey={onClose} {...overlay} style={wrapperStyle}>
      <View role="dialog" testID="dialog" style={[styles.box, style]}>
        {children}
        {onClose && (
          <IconButton
            icon={X}
            label="关闭"
            size={18}
            color={colors.muted}
            style={styles.close}
            onPress={onClose}
          />
        )}
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  box: { width: 280, maxWidth: '100%', borderRadius: 10, backgroundColor: colors.white },
  close: { position: 'absolute', top: 0, right: 0, width: 40, height: 40 },
});
