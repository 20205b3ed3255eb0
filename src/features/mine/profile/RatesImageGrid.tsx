/*
 * Sets up the shared picture picker for price sheets, with its own sizes, add tile and preview.
 * The pictures and the `ref` pass straight through to the grid, which holds the picking logic.
 */
import Table from 'lucide-react-native/icons/table-2';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { showImageViewer } from '@/app/host/ImagePreview';
import { pictureUri, type PictureEntry } from '@/app/upload/pictures';
import { ImagePickerGrid } from '@/components/forms/ImagePickerGrid';
import { colors, commonStyles } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { isAndroid } from '@/platform/os';

interface Props {
  images: PictureEntry[];
  /**
   * Passed on with the other props, so the form that owns the `ref` reaches the `ImagePickerGrid`
   * itself and not this wrapper.
   */
  ref: Ref<ImagePickerGrid>;
}

/**
 * Shared by the pictures and the add tile, so their corners match.
 */
const RADIUS = 4;

/**
 * The mapping keeps the order, so `index` still points at the tapped picture. It is used on
 * Android; elsewhere the grid gets no handler from here.
 */
const preview = (index: number, images: readonly PictureEntry[]) =>
  showImageViewer({ imageUrls: images.map(pictureUri), index });

/** A price sheet gets all its pictures in one pick: the add tile shows only while none is held. */
export function RatesImageGrid(props: Props) {
  return (
    <ImagePickerGrid
      {...props}
      cellSize={111}
      imgDivider={6}
      imgRadius={RADIUS}
      addWhileFewerThan={1}
      onPicturePress={isAndroid ? preview : undefined}
      addTile={
        <View style={[commonStyles.center, styles.tile]}>
          <Table size={30} color={colors.muted} strokeWidth={1.4} />
          <Text style={styles.label}>上传价格表</Text>
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  tile: { flex: 1, gap: 8, borderRadius: RADIUS, backgroundColor: colors.ground },
  label: { fontSize: 12, color: colors.muted },
});
