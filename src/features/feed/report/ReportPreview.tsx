/*
 * Sums up the reported thing from the fields in the route params, laid out by `kind`. People and
 * comments get an avatar and a nickname, the two post kinds get a picture when there is one, and
 * `text` shows words alone.
 */
import { StyleSheet, View } from 'react-native';
import type { AccuseParams } from '@/app/records/accuseTypes';
import { EmojiText } from '@/components/emoji/EmojiText';
import { commonStyles, pageMargin2 } from '@/components/styles';
import { Avatar, NetImage, Text } from '@/components/uiKit';
import type { PreviewKind } from './reportKinds';

interface Props {
  kind: PreviewKind;
  target: AccuseParams;
}

/** A reminder of what is being reported. */
export function ReportPreview({ kind, target }: Props) {
  const { image, avatar, content = '' } = target;
  const showsPerson = kind === 'user' || kind === 'comment';
  // Comes out false for `post` and `text`, and may be empty for the others. The heading is then
  // left out, and outside `text` the body gets four lines instead of three.
  const heading = showsPerson ? target.nickname : kind === 'titledPost' && target.title;
  // The default above replaces only undefined, so a comment's null content is caught here; the
  // template would otherwise print the word null.
  const text =
    kind === 'user' ? target.companyName : kind === 'comment' ? `评论了：${content ?? ''}` : content;
  return (
    <View style={[styles.block, showsPerson && commonStyles.row]}>
      {showsPerson && <Avatar source={avatar} diameter={50} />}
      {image && !showsPerson && kind !== 'text' ? <NetImage source={image} style={styles.picture} /> : null}
      <View style={styles.texts}>
        {heading ? (
          <Text numberOfLines={1} style={styles.heading}>
            {heading}
          </Text>
        ) : null}
        <EmojiText
          textContent={text}
          numberOfLines={kind === 'text' ? 0 : heading ? 3 : 4}
          textStyles={styles.text}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flexDirection: 'row', gap: 12, padding: pageMargin2, paddingTop: 5 },
  picture: { width: 92, height: 92, borderRadius: 4 },
  texts: { flex: 1, gap: 4 },
  heading: { fontSize: 15, color: '#353535' },
  text: { fontSize: 13, lineHeight: 21, color: '#8d8d8d' },
});
