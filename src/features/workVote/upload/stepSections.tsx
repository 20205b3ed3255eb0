/*
 * Draws the three blocks of an upload step: photos, videos and the source of the idea. The photo
 * and video blocks share one frame, which shows the held items as removable tiles and, while the
 * form's maximum is not reached, a tile for adding. Nothing here keeps state: the entries and the
 * chosen source come in as props, and each tap goes back to the owner through a callback.
 */
import Camera from 'lucide-react-native/icons/camera';
import ImageIcon from 'lucide-react-native/icons/image';
import Video from 'lucide-react-native/icons/video';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { pictureUri, type PictureEntry } from '@/app/upload/pictures';
import type { VideoEntry } from '@/app/upload/videos';
import { CoverBadge } from '@/components/forms/pictureGridParts';
import { RemovablePicture } from '@/components/forms/RemovablePicture';
import { VideoTile } from '@/components/forms/VideoTile';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { Chip, Text, Touchable } from '@/components/uiKit';
import type { Icon } from '@/components/widgets/IconButton';
import { Red } from '../components/emphasis';
import { originalityName } from '../preview/entrySteps';
import type { StepForm } from './stepForms';

interface MediaProps<Entry> {
  form: StepForm;
  entries: Entry[];
  onAdd: () => unknown;
  /**
   * Gets the tile's position in `entries`, so the owner has to remove from the same list that it
   * passed in.
   */
  onDelete: (index: number) => unknown;
}

type SectionProps = { heading: string; note?: string; children: ReactNode };

type AddTileProps = { label: string; Glyph: Icon; counter?: string; onPress: () => unknown };

type SourceProps = { sources: number[]; chosen?: number; onChoose: (source: number) => unknown };

/**
 * Only the subtraction is truncated, so a side may have a fraction: a window of 390 gives 345 / 4
 * = 86.25.
 */
const SIDE = Math.trunc(windowWidth - 45) / 4;

/**
 * Counts the item about to be added, not those held: 2 held of 9 reads ` 3/9`. It is drawn only
 * below the maximum, so the first figure cannot pass the second.
 */
const counterOf = (held: number, max: number) => ` ${held + 1}/${max}`;

/**
 * The 必填 mark does not depend on the form. `!!` turns an empty note into false, so that no bare
 * string lands directly in a View.
 */
function MediaSection({ heading, note, children }: SectionProps) {
  return (
    <View style={styles.section}>
      <View style={commonStyles.row}>
        <Text style={styles.heading}>{heading}</Text>
        <Text style={styles.required}>
          (<Red>*</Red>必填)
        </Text>
      </View>
      {!!note && <Text style={styles.note}>{note}</Text>}
      <View style={styles.grid}>{children}</View>
    </View>
  );
}

/**
 * The label is for screen readers and is not drawn; without a counter the glyph stands alone.
 */
function AddTile({ label, Glyph, counter, onPress }: AddTileProps) {
  return (
    <Touchable accessibilityLabel={label} style={[commonStyles.center, styles.add]} onPress={onPress}>
      <Glyph size={26} color={colors.muted} strokeWidth={1.5} />
      {!!counter && <Text style={styles.note}>{counter}</Text>}
    </Touchable>
  );
}

/**
 * With `hasCover` the badge belongs to position 0 and not to a certain photo, so deleting the
 * first photo passes it on to the next.
 */
export function PhotoSection({ form, entries, onAdd, onDelete }: MediaProps<PictureEntry>) {
  return (
    <MediaSection heading={form.photoHeading} note={form.photoNote}>
      {entries.map((photo, index) => (
        <RemovablePicture
          key={index}
          uri={pictureUri(photo)}
          size={SIDE}
          radius={4}
          onDelete={() => onDelete(index)}
        >
          {form.hasCover && index === 0 && <CoverBadge />}
        </RemovablePicture>
      ))}
      {entries.length < form.maxPhotos && (
        <AddTile
          label="添加照片"
          Glyph={ImageIcon}
          counter={counterOf(entries.length, form.maxPhotos)}
          onPress={onAdd}
        />
      )}
    </MediaSection>
  );
}

export function VideoSection({ form, entries, onAdd, onDelete }: MediaProps<VideoEntry>) {
  // Where only one video fits, a counter could read nothing but 1/1, so it is left out. A
  // `maxVideos` of 3 with one video held gives ` 2/3`.
  const look =
    form.maxVideos > 1
      ? { Glyph: Video, counter: counterOf(entries.length, form.maxVideos) }
      : { Glyph: Camera };
  return (
    <MediaSection heading={form.videoHeading} note={form.videoNote}>
      {entries.map((video, index) => (
        <VideoTile key={index} video={video} width={SIDE} height={SIDE} onDelete={() => onDelete(index)} />
      ))}
      {entries.length < form.maxVideos && <AddTile {...look} label="添加视频" onPress={onAdd} />}
    </MediaSection>
  );
}

/**
 * While `chosen` is undefined no chip is lit, since no number equals it. Tapping the lit chip
 * calls `onChoose` again with the same number, so whether that clears the choice is up to the
 * owner.
 */
export function SourceSection({ sources, chosen, onChoose }: SourceProps) {
  return (
    <View style={styles.section}>
      <Text style={styles.heading}>创意来源</Text>
      <View style={[styles.grid, styles.sources]}>
        {sources.map((source) => (
          <Chip
            key={source}
            text={originalityName(source)}
            look={source === chosen ? 'accent' : 'plain'}
            selected={source === chosen}
            onPress={() => onChoose(source)}
          />
        ))}
      </View>
      <Text style={styles.note}>
        {'创意来源将展示给大赛评委，请准确选择；\n未如实填写将可能被取消参赛资格。'}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 6, paddingVertical: 16, borderBottomWidth: 1, borderBottomColor: colors.line },
  heading: { fontSize: 16, fontWeight: '600', color: colors.ink },
  required: { marginLeft: 4, fontSize: 12, color: colors.muted },
  note: { fontSize: 12, lineHeight: 18, color: colors.muted },
  // The gap is a little under a third of what four tiles leave, so that rounding cannot wrap the fourth.
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 4.8, marginTop: 6 },
  sources: { gap: 10, marginBottom: 4 },
  add: {
    width: SIDE,
    height: SIDE,
    gap: 2,
    borderRadius: 4,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.mist,
    backgroundColor: colors.ground,
  },
});
