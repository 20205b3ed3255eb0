import { StyleSheet } from 'react-native';
import { colors } from '../styles';
import { CommonDialog, type CommonDialogProps } from './CommonDialog';

/** A question in one or two lines, with an orange confirm button. */
export function ConfirmDialog(props: CommonDialogProps) {
  return (
    <CommonDialog
      {...props}
      containerStyle={props.containerStyle ?? styles.box}
      titleStyle={props.titleStyle ?? styles.title}
      cancelStyle={props.cancelStyle ?? styles.cancel}
      confirmStyle={props.confirmStyle ?? styles.confirm}
    />
  );
}

const styles = StyleSheet.create({
  box: { width: 259, borderRadius: 6 },
  title: {
    marginTop: 30,
    marginBottom: 25,
    marginHorizontal: 15,
    fontSize: 16,
    lineHeight: 28,
    color: colors.ink,
  },
  cancel: { fontSize: 14, color: colors.ink },
  confirm: { fontSize: 14, color: colors.accent },
});
