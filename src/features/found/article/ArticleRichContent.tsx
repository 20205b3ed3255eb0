import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { showImageViewer } from '@/app/host/ImagePreview';
import type { UserInfo } from '@/app/records/user';
import { colors } from '@/components/styles';
import { NetImage, Text, Touchable } from '@/components/uiKit';
import type { ArticleBlock } from '../types';

interface Props {
  source: ArticleBlock[];
  title?: string;
  /** The author. */
  userInfo?: UserInfo;
  width: number;
  style?: StyleProp<ViewStyle>;
}

const ALIGNMENTS = ['left', 'center', 'right', 'justify'] as const;

/** Nothing for a picture that does not say its size, which is then measured when it arrives. */
const drawnHeight = ({ width = 0, height = 0 }: ArticleBlock, drawnWidth: number) =>
  width > 0 && height > 0 ? (drawnWidth * height) / width : undefined;

/** An article's body of texts and pictures, drawn without a web view. */
export function ArticleRichContent({ source, title, userInfo, width, style }: Props) {
  const blocks = source.filter((block): block is ArticleBlock & { value: string } => Boolean(block.value));
  const pictures = blocks.filter(({ key }) => key === 'pic');
  const imageUrls = pictures.map(({ value }) => value);

  return (
    <View style={[{ width }, style]}>
      {!!title && <Text style={styles.title}>{title}</Text>}
      {userInfo && <Text style={styles.author}>{`原创  ${userInfo.nickname ?? ''}`}</Text>}
      {blocks.map((block, place) => {
        const index = pictures.indexOf(block);
        if (index < 0) {
          const textAlign = ALIGNMENTS.find((known) => known === block.align);
          return (
            <Text key={place} style={[styles.text, { textAlign }]}>
              {block.value}
            </Text>
          );
        }
        return (
          <Touchable
            key={place}
            accessibilityLabel={`文章图片${index + 1}`}
            activeOpacity={0.9}
            style={styles.picture}
            onPress={() => showImageViewer({ imageUrls, index, showCover: false })}
          >
            <NetImage
              source={block.value}
              resizeMode="contain"
              style={{ width, height: drawnHeight(block, width) }}
            />
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 12, fontSize: 22, lineHeight: 31, fontWeight: 'bold', color: colors.ink },
  author: { marginTop: 10, marginBottom: 20, fontSize: 14, color: colors.muted },
  text: { marginTop: 10, fontSize: 16, lineHeight: 30, letterSpacing: 0.6 },
  picture: { marginTop: 16, marginBottom: 9 },
});
