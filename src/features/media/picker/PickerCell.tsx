/*
 * Draws the squares of the picker's grid: a library item with its choice mark, and the tile that
 * leads to the camera. The cells hold no state, so the mark follows the `place` handed down by the
 * picker and a tap hands the item back up. Cell size and column count are set here together, as
 * the row has to fit the window.
 */
import Camera from 'lucide-react-native/icons/camera';
import Video from 'lucide-react-native/icons/video';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { NetImage, Text, Touchable } from '@/components/uiKit';
import type { LibraryItem } from '@/platform/photoLibrary';

interface Props {
  item: LibraryItem;
  /** Its place in the library, from 1. */
  number: number;
  /** Its place among the chosen items, from 1; 0 while it is not chosen. */
  place: number;
  onPress: (item: LibraryItem) => unknown;
}

export const COLUMNS = 4;
/**
 * The 16 are four gaps of 2, the list's left padding of 3, and 5 left over on the right. The left
 * edge also comes to 5, padding plus first gap, so the grid sits centred. A window 376 wide gives
 * cells of 90.
 */
const SIDE = (windowWidth - 16) / COLUMNS;
const CHOSEN_GREEN = '#1aad19';

/**
 * Memoized, so a tap redraws the cells whose props changed and not the whole grid; this relies on
 * `onPress` staying the same function between renders. An item with a `thumbnail` is treated as a
 * video: it is labelled 视频, shows the thumbnail and gets the video mark. Other items show their
 * own `uri`.
 */
export const PickerCell = memo(function PickerCell({ item, number, place, onPress }: Props) {
  // Places count from 1, so 0 is free to mean not chosen.
  const isChosen = place > 0;
  return (
    <Touchable
      accessibilityRole="checkbox"
      accessibilityLabel={`${item.thumbnail ? '视频' : '照片'} ${number}`}
      aria-checked={isChosen}
      activeOpacity={0.8}
      style={styles.cell}
      onPress={() => onPress(item)}
    >
      <NetImage source={item.thumbnail ?? item.uri} cut={false} style={styles.picture} />
      {item.thumbnail ? (
        <View style={styles.videoMark}>
          <Video size={14} color={colors.white} fill={colors.white} />
        </View>
      ) : null}
      <View style={[commonStyles.center, styles.mark, isChosen && styles.chosenMark]}>
        {isChosen && <Text style={styles.place}>{place}</Text>}
      </View>
    </Touchable>
  );
});

/**
 * Shares the cell style with the items, so it fills exactly one place in the grid.
 */
export function CameraTile({ onPress }: { onPress: () => unknown }) {
  return (
    <Touchable
      accessibilityLabel="拍照"
      style={[commonStyles.center, styles.cell, styles.tile]}
      onPress={onPress}
    >
      <Camera size={32} strokeWidth={1.4} color={colors.white} />
    </Touchable>
  );
}

/**
 * The gaps are on the left and top of each cell, which is why the width calculation counts one gap
 * per column.
 */
const styles = StyleSheet.create({
  cell: { width: SIDE, height: SIDE, marginLeft: 2, marginTop: 2, backgroundColor: colors.ground },
  tile: { backgroundColor: colors.slate },
  picture: { width: SIDE, height: SIDE },
  videoMark: {
    position: 'absolute',
    left: 5,
    bottom: 5,
    paddingVertical: 2,
    paddingHorizontal: 5,
    borderRadius: 4,
    backgroundColor: 'rgba(0,0,0,0.45)',
  },
  mark: {
    position: 'absolute',
    top: 5,
    right: 5,
    width: 22,
    height: 22,
    borderRadius: 11,
    borderWidth: 1.5,
    borderColor: colors.white,
    backgroundColor: 'rgba(0,0,0,0.2)',
  },
  chosenMark: { borderColor: CHOSEN_GREEN, backgroundColor: CHOSEN_GREEN },
  place: { fontSize: 12, fontWeight: 'bold', color: colors.white },
});
