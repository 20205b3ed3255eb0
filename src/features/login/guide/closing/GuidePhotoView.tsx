/*
 * Shows a grid of six cells that fills from the front with picked pictures, and a button that
 * hands them on. The pictures live in this component's state, in the order in which they will be
 * published. A cell shows the picture at its own position, or a faint stencil with a plus if there
 * is none.
 */
import Plus from 'lucide-react-native/icons/plus';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { pickPictures } from '@/app/host/pickedPaths';
import { asLocalPicture, type LocalPicture } from '@/app/upload/pictures';
import { FlashPicture, type Motif } from '@/assets/guide/Flash';
import { RemovablePicture } from '@/components/forms/RemovablePicture';
import { colors, commonStyles } from '@/components/styles';
import { Touchable } from '@/components/uiKit';
import { WideButton } from '../../components/buttons';
import { FormPage, THIRD_WIDTH, thirdsGrid } from '../../components/FormPage';
import { Heading } from '../../components/texts';

/**
 * The keys double as the allowed values of `type`, so a new kind of user needs only an entry here.
 */
const HEADINGS = {
  tu_wenshenshi: { title: '发布自己的纹身作品', hint: '上传自己的纹身作品，让纹身爱好者离你更近' },
  tu_aihaozhe: { title: '晒出自己的纹身', hint: '上传自己的纹身照片，帮助你找到同类的人群' },
};

interface Props {
  type: keyof typeof HEADINGS;
  nextAction: (images: LocalPicture[]) => unknown;
}

/** One for each cell, shown faintly while it is empty. */
const STENCILS: Motif[] = ['rose', 'swallow', 'wave', 'butterfly', 'moon', 'lotus'];
/**
 * Shared by pictures and empty cells, so that a cell keeps its shape when it is filled.
 */
const RADIUS = 14;

export function GuidePhotoView({ type, nextAction }: Props) {
  const [images, setImages] = useState<LocalPicture[]>([]);

  async function pick() {
    // With four pictures held the picker is asked for 2. A full grid does not open it at all,
    // though its pictures can still be pressed.
    const room = STENCILS.length - images.length;
    if (room === 0) return;
    const picked = (await pickPictures(room)).map(asLocalPicture);
    // The list may have changed while the picker was open, so the new pictures join the current
    // one instead of `images`. The cut keeps the limit if two picks overlap: 4 held plus 2 and 2
    // would make 8, and stays at 6.
    setImages((held) => [...held, ...picked].slice(0, STENCILS.length));
  }

  function renderCell(motif: Motif, cell: number) {
    const image = images[cell];
    if (image) {
      // Compares the objects, not their addresses. The pictures behind the removed one move up a
      // cell, so no gap is left.
      const remove = () => setImages((held) => held.filter((other) => other !== image));
      return (
        <RemovablePicture
          key={motif}
          uri={image.uri}
          size={THIRD_WIDTH}
          radius={RADIUS}
          badgeSize={24}
          onPress={pick}
          onDelete={remove}
        />
      );
    }
    return (
      <Touchable
        key={motif}
        accessibilityLabel="添加图片"
        style={[commonStyles.center, styles.empty]}
        onPress={pick}
      >
        <FlashPicture motif={motif} size={THIRD_WIDTH * 0.7} style={styles.stencil} />
        <View style={[commonStyles.center, styles.plus]}>
          <Plus size={16} strokeWidth={3} color={colors.white} />
        </View>
      </Touchable>
    );
  }

  // Disabled while nothing is picked, so `nextAction` gets at least one picture.
  const button = (
    <WideButton text="发布，进入Quorlin" disabled={images.length === 0} onPress={() => nextAction(images)} />
  );
  return (
    <FormPage style={styles.page} footer={button}>
      <Heading {...HEADINGS[type]} />
      <View style={[thirdsGrid, styles.grid]}>{STENCILS.map(renderCell)}</View>
    </FormPage>
  );
}

/**
 * The stencil is taken out of the layout, so the plus sits in the middle of the cell, on top of
 * it.
 */
const styles = StyleSheet.create({
  page: { paddingTop: 28 },
  grid: { marginTop: 12 },
  empty: {
    width: THIRD_WIDTH,
    height: THIRD_WIDTH,
    borderRadius: RADIUS,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: colors.mist,
    backgroundColor: colors.white,
  },
  stencil: { position: 'absolute', opacity: 0.16 },
  plus: { width: 28, height: 28, borderRadius: 14, backgroundColor: colors.accent },
});
