import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmojiText } from '@/components/emoji/EmojiText';
import { colors, pageMargin2 } from '@/components/styles';
import { ExpandableText } from './ExpandableText';

interface Props {
  content: string;
}

/** A post's text on a card: five lines, and the rest on request. */
export function FeedText({ content }: Props) {
  // The same element is not measured again.
  const text = useMemo(() => <EmojiText textContent={content} textStyles={styles.text} />, [content]);
  return (
    <View style={styles.block}>
      <ExpandableText numberOfLines={5} style={styles.text} expandTextStyle={styles.toggle}>
        {text}
      </ExpandableText>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: 10, marginHorizontal: pageMargin2 },
  text: { fontSize: 16, lineHeight: 25, color: colors.ink },
  toggle: { fontSize: 15, color: colors.accent },
});
