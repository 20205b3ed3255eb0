import Heart from 'lucide-react-native/icons/heart';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageStyle } from 'react-native';
import type { SearchArticle } from '@/app/api/search';
import { navigation } from '@/app/navigation/navigation';
import { toInformation } from '@/app/navigation/toInformation';
import type { Feed } from '@/app/records/feed';
import { wholeNumber } from '@/components/countFormat';
import { EmojiText } from '@/components/emoji/EmojiText';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Divider, NetImage, Text, Touchable } from '@/components/uiKit';

interface FrameProps {
  /** A long title makes the row higher. */
  minHeight: number;
  picture?: string;
  pictureSize: ImageStyle;
  /** Draws a line under the row. */
  divided: boolean;
  onPress: () => unknown;
  children: ReactNode;
}

type Props<Item> = { item: Item; divided?: boolean };

function PictureRow({ minHeight, picture, pictureSize, divided, onPress, children }: FrameProps) {
  return (
    <Touchable activeOpacity={0.8} style={[styles.row, { minHeight }]} onPress={onPress}>
      <View style={styles.content}>
        <NetImage source={picture} style={[styles.picture, pictureSize]} />
        <View style={styles.words}>{children}</View>
      </View>
      {divided && <Divider style={styles.divider} />}
    </Touchable>
  );
}

export function ArticleRow({ item, divided = true }: Props<SearchArticle>) {
  const { title, img, tip } = item;
  return (
    <PictureRow
      minHeight={100}
      picture={img}
      pictureSize={styles.articlePicture}
      divided={divided}
      onPress={() => toInformation(item)}
    >
      <Text style={styles.title}>{title}</Text>
      <View style={commonStyles.row}>
        {!!tip && <Text style={styles.tip}>{tip}</Text>}
        <Text style={[styles.count, styles.atEnd]}>{`${wholeNumber(item.visitCount)} 阅读`}</Text>
      </View>
    </PictureRow>
  );
}

export function RelatedFeedRow({ item, divided = true }: Props<Feed>) {
  return (
    <PictureRow
      minHeight={130}
      picture={item.image_urls?.[0]}
      pictureSize={styles.feedPicture}
      divided={divided}
      onPress={() => navigation.push('CycleDetail', item, true)}
    >
      <EmojiText numberOfLines={3} textContent={item.content} textStyles={styles.text} />
      <View style={[commonStyles.row, styles.atEnd]}>
        <Heart size={14} color={colors.muted} />
        <Text style={[styles.count, styles.likes]}>{` ${wholeNumber(item.like_count)}`}</Text>
        <MessageCircle size={14} color={colors.muted} />
        <Text style={styles.count}>{` ${wholeNumber(item.comment_count)}`}</Text>
      </View>
    </PictureRow>
  );
}

const styles = StyleSheet.create({
  row: {
    justifyContent: 'center',
    paddingVertical: 12,
    paddingHorizontal: pageMargin2,
    backgroundColor: colors.white,
  },
  content: { flexDirection: 'row', gap: 12 },
  picture: { borderRadius: 5, backgroundColor: colors.line },
  articlePicture: { width: 114, height: 75 },
  feedPicture: { width: 113, height: 100 },
  words: { flex: 1, justifyContent: 'space-between' },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '500', color: colors.ink },
  text: { fontSize: 14, lineHeight: 21 },
  tip: {
    paddingHorizontal: 6,
    borderRadius: 3,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 17,
    color: colors.white,
    backgroundColor: colors.accent,
  },
  count: { fontSize: 12, color: colors.muted },
  likes: { marginRight: 16 },
  atEnd: { marginLeft: 'auto' },
  divider: { position: 'absolute', left: pageMargin2, right: pageMargin2, bottom: 0 },
});
