/*
 * Draws the titled paragraphs that present a contest group, either in full or folded. The folded
 * form wraps the plain one, measures it on layout and, when it is too tall, clips it and adds a
 * strip that toggles the fold.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { IconButton, Text } from '@/components/uiKit';
import type { Paragraph } from '../types';

interface Props {
  items?: Paragraph[];
}

/**
 * Both the threshold for folding and the height of the clipped box, so a text of 200 or less is
 * shown whole and without a strip.
 */
const FOLDED_HEIGHT = 200;

export const GroupTitle = ({ title }: { title?: string }) => <Text style={styles.groupTitle}>{title}</Text>;

/** A group's presentation. */
export function Illustration({ items = [], dotted }: Props & { dotted?: boolean }) {
  // Titles may be missing or repeated, so the index is the key. A missing title still draws its
  // brackets.
  return items.map(({ title = '', desc }, index) => (
    <View key={index} style={styles.item}>
      <View style={commonStyles.row}>
        {dotted && <View style={styles.dot} />}
        <Text style={styles.title}>{`【${title}】`}</Text>
      </View>
      <Text style={styles.desc}>{desc}</Text>
    </View>
  ));
}

/** A long one starts cut off, above a strip that unfolds it. */
export function FoldedIllustration({ items }: Props) {
  // False until the first layout, because the text has to be laid out in full before its height is
  // known.
  const [isLong, setLong] = useState(false);
  // This takes effect only while `isLong` holds.
  const [isFolded, setFolded] = useState(true);
  // The measured height has to stay the natural one while the text is clipped. A reading of 200 or
  // less would set `isLong` to false and take away both the clipping and the strip.
  return (
    <>
      <View style={isLong && isFolded && styles.clipped}>
        <View
          testID="illustration"
          style={isLong && isFolded && styles.unclipped}
          onLayout={({ nativeEvent }) => setLong(nativeEvent.layout.height > FOLDED_HEIGHT)}
        >
          <Illustration dotted items={items} />
        </View>
      </View>
      {isLong && (
        <IconButton
          icon={isFolded ? ChevronDown : ChevronUp}
          label={isFolded ? '展开' : '收起'}
          size={18}
          color={colors.muted}
          style={[styles.strip, isFolded && styles.shadow]}
          onPress={() => setFolded(!isFolded)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  groupTitle: { marginVertical: 18, fontSize: 19, fontWeight: '700', color: colors.ink, textAlign: 'center' },
  item: { gap: 5, paddingBottom: 14 },
  dot: { width: 5, height: 5, borderRadius: 3, backgroundColor: colors.accent },
  title: { flexShrink: 1, fontSize: 15, fontWeight: '600', color: colors.ink },
  desc: { marginLeft: 8, fontSize: 13, lineHeight: 21, color: colors.secondary },
  clipped: { height: FOLDED_HEIGHT, overflow: 'hidden' },
  // Out of the flow, it keeps its natural height inside the clipped box.
  unclipped: { position: 'absolute', top: 0, left: 0, right: 0 },
  strip: { height: 30, marginBottom: 6, backgroundColor: colors.white },
  shadow: { boxShadow: '0 -10px 10px -8px rgba(0,0,0,0.14)' },
});
