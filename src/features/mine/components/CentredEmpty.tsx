/*
 * Fills the space it is given with the empty picture of one kind.
 */
import { StyleSheet, View } from 'react-native';
import { EmptyPicture, type EmptyKind } from '@/assets/empty/EmptyPicture';
import { commonStyles } from '@/components/styles';

export function CentredEmpty({ kind }: { kind: EmptyKind }) {
  return (
    <View style={[commonStyles.center, styles.page]}>
      <EmptyPicture kind={kind} />
    </View>
  );
}

/**
 * The bottom padding lifts the picture somewhat above the true middle.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: 80 },
});
