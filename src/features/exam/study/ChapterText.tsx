/*
 * Draws a chapter as a title and a run of headed paragraphs, each made of text and picture blocks.
 * Block chooses the element by type, and pictures are sized from the window width and open in the
 * image viewer when tapped.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { showImageViewer } from '@/app/host/ImagePreview';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { NetImage, Text, Touchable } from '@/components/uiKit';
import type { ChapterBlock, ExamChapter } from '../healthExamApi';

const MARGIN = 20;
/**
 * Leaves the page's padding free on both sides: a window of 375 gives pictures 335 wide.
 */
const PICTURE_WIDTH = windowWidth - 2 * MARGIN;

function Block({ type, desc, img, width, height }: ChapterBlock) {
  if (type === 'text') return <Text style={styles.text}>{desc}</Text>;
  // An unknown type, or a picture without an address, draws nothing, and the rest of the chapter
  // still appears.
  if (type !== 'img' || !img) return null;
  // A 600 by 300 picture gives 0.5, so it stands 167.5 high at a width of 335. A missing or zero
  // dimension falls back to a square, which also avoids dividing by zero.
  const ratio = width && height ? height / width : 1;
  return (
    <Touchable accessibilityLabel="查看大图" onPress={() => showImageViewer({ imageUrls: [img], index: 0 })}>
      <NetImage source={img} style={[styles.picture, { height: PICTURE_WIDTH * ratio }]} />
    </Touchable>
  );
}

export function ChapterText({ chapter: { title, content = [] } }: { chapter: ExamChapter }) {
  return (
    <View style={styles.page}>
      <View style={[commonStyles.row, styles.titleRow]}>
        <View style={styles.dot} />
        <Text style={styles.title}>{title}</Text>
      </View>
      {content.map((paragraph, index) => (
        <Fragment key={index}>
          <Text style={styles.heading}>{paragraph.title}</Text>
          {paragraph.content?.map((block, place) => (
            <Block key={place} {...block} />
          ))}
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12, padding: MARGIN },
  titleRow: { gap: 8 },
  dot: { width: 7, height: 7, borderRadius: 4, backgroundColor: colors.accent },
  title: { flex: 1, fontSize: 19, fontWeight: 'bold', color: colors.ink },
  heading: { marginTop: 8, fontSize: 15, fontWeight: 'bold', color: colors.ink },
  text: { fontSize: 15, lineHeight: 27 },
  picture: { width: PICTURE_WIDTH, borderRadius: 6 },
});
