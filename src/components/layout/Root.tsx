import { StyleSheet, View, type ViewProps } from 'react-native';
import { colors } from '../styles';

interface Props extends ViewProps {
  white?: boolean;
}

/**
 * A column that fills its parent. A phone flattens a view that has only a size and a background, and sorts its children among
 * the view's own siblings. A screen's body, which lies beneath its bars, would then be mounted behind this background.
 */
export function Root({ white, style, ...props }: Props) {
  return <View collapsable={false} {...props} style={[styles.root, white && styles.white, style]} />;
}

/** A row that fills its parent. @public */
export function HRoot({ white, children }: Pick<Props, 'white' | 'children'>) {
  return <View style={[styles.row, white && styles.white]}>{children}</View>;
}

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: '#f5f5f5' },
  row: { flex: 1, flexDirection: 'row', backgroundColor: '#f0f0f0' },
  white: { backgroundColor: colors.white },
});
