import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import type { WayOut } from '@/app/backKey';
import { Text } from '../widgets/Text';
import { DialogButtons, type DialogButtonsProps } from './DialogButtons';
import { DialogFrame } from './DialogFrame';

export interface CommonDialogProps extends DialogButtonsProps {
  visible?: boolean;
  title?: string;
  /** Drawn in place of the title. */
  renderTitleView?: () => ReactNode;
  /** Laid over the backdrop. */
  wrapperStyle?: StyleProp<ViewStyle>;
  /** Replaces the box's style. */
  containerStyle?: StyleProp<ViewStyle>;
  /** Replaces the title's style. */
  titleStyle?: StyleProp<TextStyle>;
  /** For a dialog whose cancel button is no way out. */
  onBackKey?: WayOut;
}

/** A title above two buttons, with every part open to restyling. */
export function CommonDialog(props: CommonDialogProps) {
  const { visible, title, renderTitleView, wrapperStyle, containerStyle, titleStyle, ...rest } = props;
  const { onBackKey = rest.onCancel, ...buttons } = rest;
  // The title view may read data that exists only while the dialog shows.
  if (!visible) return null;
  return (
    <DialogFrame
      visible
      wrapperStyle={wrapperStyle}
      style={containerStyle ?? styles.box}
      onBackKey={onBackKey}
    >
      {renderTitleView ? (
        renderTitleView()
      ) : (
        <Text style={[styles.centred, titleStyle ?? styles.title]}>{title}</Text>
      )}
      <DialogButtons {...buttons} />
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  box: { width: 245, backgroundColor: 'rgba(255,255,255,0.97)' },
  centred: { textAlign: 'center' },
  title: {
    marginVertical: 20,
    marginHorizontal: 15,
    fontSize: 15,
    lineHeight: 22,
    fontWeight: 'bold',
    color: '#202020',
  },
});
