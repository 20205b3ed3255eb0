/*
 * Shows a camera above a line of text in a dashed, tinted tile.
 */
import Camera from 'lucide-react-native/icons/camera';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '../colors';

type Props = { text: string; style?: StyleProp<ViewStyle> };

/** Fills the add cell of a picture grid, and says which photo is wanted. */
export function UploadPrompt({ text, style }: Props) {
  // The caller's style is applied last and can replace the border, the ground or the way the tile
  // fills its cell.
  return (
    <View style={[styles.tile, style]}>
      <Camera size={30} strokeWidth={1.5} color={colors.accent} />
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

/**
 * `flex: 1` makes the tile grow into its parent, so the cell has to bring the height. The contents
 * are then centred in both directions.
 */
const styles = StyleSheet.create({
  tile: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderWidth: 1,
    borderRadius: 3,
    borderStyle: 'dashed',
    borderColor: colors.accentSoft,
    backgroundColor: colors.accentPale,
  },
  text: { fontSize: 12, color: colors.accentDeep },
});
