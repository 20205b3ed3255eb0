/*
 * Renders a review with its author, stars, text, pictures and the specs of the SKU bought; text,
 * pictures and specs are left out when empty. Long text is folded behind a toggle, and the
 * pictures form a grid of three to a row that opens the image viewer.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import Star from 'lucide-react-native/icons/star';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { showImageViewer } from '@/app/host/ImagePreview';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Avatar, Divider, Grid, MutiRowText, NetImage, Text, Touchable } from '@/components/uiKit';
import { isAndroid } from '@/platform/os';
import { maskNickname } from '../maskNickname';
import { specsText } from '../specsText';
import type { GoodsComment } from '../types';

interface Props {
  comment: GoodsComment;
  /** On a product page: only the first row of pictures. */
  isDetail?: boolean;
}

const MAX_STARS = 5;
const FOLDED_LINES = 3;
const PICTURES_IN_ROW = 3;
/**
 * Worked out once, when the module loads. A window of 375 gives (375 - 40) / 3 = 111.67, cut to
 * 111; three tiles and two gaps of 5 then take 343. Rounding up could push the third tile onto the
 * next row on a narrow margin.
 */
const PICTURE_SIDE = Math.trunc((windowWidth - 40) / PICTURES_IN_ROW);

/** One buyer's review of goods. */
export function GoodsCommentItem({ comment, isDetail }: Props) {
  const { userInfo, level, content, pics = [], sku } = comment;
  // A level that is missing, 0 or not a number counts as the full five stars, and a higher one is
  // capped: '3' gives 3, undefined gives 5, 8 gives 5.
  const stars = Math.min(Number(level) || MAX_STARS, MAX_STARS);
  const specs = specsText(sku?.specs, ':');
  return (
    <View style={styles.review}>
      <View style={commonStyles.row}>
        <Avatar diameter={32} source={userInfo?.avatar} />
        <View style={styles.author}>
          <Text numberOfLines={1} style={styles.name}>
            {maskNickname(userInfo?.nickname)}
          </Text>
          <View role="img" accessibilityLabel={`${stars}星`} style={[commonStyles.row, styles.stars]}>
            {Array.from({ length: stars }, (_, star) => (
              <Star key={star} size={11} color={colors.accent} fill={colors.accent} />
            ))}
          </View>
        </View>
      </View>
      {!!content && <FoldedText key={content} text={content} />}
      {pics.length > 0 && <CommentPictureGrid pics={pics} limit={isDetail ? PICTURES_IN_ROW : undefined} />}
      {!!specs && <Text style={styles.specs}>{specs}</Text>}
      <Divider style={isAndroid && pics.length === 0 && styles.lowered} />
    </View>
  );
}

/**
 * The caller keys this by its text, so another text mounts it afresh, folded and not yet measured.
 * Without the key both flags would carry over to the new text.
 */
function FoldedText({ text }: { text: string }) {
  // Set when MutiRowText calls back and never cleared here, so the toggle stays while the text is
  // open and has no line limit.
  const [isMuti, setIsMuti] = useState(false);
  const [isOpen, setIsOpen] = useState(false);
  const Chevron = isOpen ? ChevronUp : ChevronDown;
  return (
    <View>
      <MutiRowText
        numLines={isOpen ? undefined : FOLDED_LINES}
        style={styles.content}
        onMutiCallBack={() => setIsMuti(true)}
      >
        {text}
      </MutiRowText>
      {isMuti && (
        <Touchable hitSlop={8} style={[commonStyles.row, styles.toggle]} onPress={() => setIsOpen(!isOpen)}>
          <Text style={styles.toggleText}>{isOpen ? '收起' : '全文'}</Text>
          <Chevron size={14} color={colors.accent} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * Without a limit, slice keeps all the pictures. The viewer gets the full list even when the grid
 * is cut, and the index still fits because the cut starts at 0: with five pictures and a limit of
 * 3, the third tile opens picture 3 of 5.
 */
function CommentPictureGrid({ pics, limit }: { pics: string[]; limit?: number }) {
  return (
    <Grid style={styles.pictures}>
      {pics.slice(0, limit).map((pic, index) => (
        <Touchable
          key={index}
          accessibilityLabel="评价图片"
          onPress={() => showImageViewer({ imageUrls: pics, index })}
        >
          <NetImage source={pic} style={styles.picture} />
        </Touchable>
      ))}
    </Grid>
  );
}

const styles = StyleSheet.create({
  review: { gap: 10, paddingTop: 14, paddingHorizontal: pageMargin2, backgroundColor: colors.white },
  author: { flex: 1, gap: 3, marginLeft: 10 },
  name: { fontSize: 13 },
  stars: { gap: 2 },
  content: { fontSize: 14, lineHeight: 21, color: colors.text },
  toggle: { alignSelf: 'flex-start', marginTop: 4 },
  toggleText: { fontSize: 13, color: colors.accent },
  pictures: { gap: 5 },
  picture: { width: PICTURE_SIDE, height: PICTURE_SIDE, borderRadius: 4, backgroundColor: colors.ground },
  specs: { fontSize: 11, color: colors.muted },
  lowered: { marginTop: 15 },
});
