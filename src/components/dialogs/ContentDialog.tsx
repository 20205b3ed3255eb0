import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { colors } from '../styles';
import { CommonDialog, type CommonDialogProps } from './CommonDialog';

interface Props extends Omit<
  CommonDialogProps,
  'title' | 'titleStyle' | 'renderTitleView' | 'btnStyle' | 'ruleStyle'
> {
  contentView?: ReactNode;
}

/** Two buttons under a view of the owner's. */
export function ContentDialog({ contentView, containerStyle, cancelStyle, confirmStyle, ...dialog }: Props) {
  return (
    <CommonDialog
      {...dialog}
      renderTitleView={() => contentView}
      containerStyle={containerStyle ?? styles.box}
      cancelStyle={cancelStyle ?? styles.cancel}
      confirmStyle={confirmStyle ?? styles.confirm}
      btnStyle={styles.cell}
      ruleStyle={styles.rule}
    />
  );
}

const styles = StyleSheet.create({
  box: { width: 250, boxShadow: '0 2px 12px rgba(0,0,0,0.12)' },
  rule: { height: 1, backgroundColor: colors.line },
  cell: { borderRightWidth: 1, borderRightColor: colors.line },
  cancel: { fontSize: 15, color: colors.text },
  confirm: { fontSize: 15, fontWeight: 'bold', color: colors.accent },
});
