import Heart from 'lucide-react-native/icons/heart';
import Star from 'lucide-react-native/icons/star';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SharePlatform } from '@/app/host/modules/social';
import { SocialIcon } from '@/assets/social/SocialIcon';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import { markLook } from './ArticleBar';

interface Props {
  liked: boolean;
  likeCount: number;
  isFavorite: boolean;
  onLike: () => unknown;
  onCollect: () => unknown;
  onShare: (platform: SharePlatform) => unknown;
}

interface PillProps {
  glyph: ReactNode;
  text: string | number;
  label?: string;
  onPress: () => unknown;
}

const GLYPH = 16;
const WECHAT_FRIEND = '1';
const WECHAT_MOMENTS = '2';

function Pill({ glyph, text, label, onPress }: PillProps) {
  return (
    <Touchable accessibilityLabel={label} style={[commonStyles.row, styles.pill]} onPress={onPress}>
      {glyph}
      <Text numberOfLines={1} style={styles.text}>
        {text}
      </Text>
    </Touchable>
  );
}

/** The buttons under an official article's body. */
export function ArticleActions({ liked, likeCount, isFavorite, onLike, onCollect, onShare }: Props) {
  return (
    <View style={[commonStyles.row, styles.row]}>
      <Pill
        glyph={<Heart size={GLYPH} {...markLook(liked, colors.secondary)} />}
        text={likeCount}
        label={liked ? '取消点赞' : '点赞'}
        onPress={onLike}
      />
      <Pill
        glyph={<Star size={GLYPH} {...markLook(isFavorite, colors.secondary)} />}
        text="收藏"
        onPress={onCollect}
      />
      <Pill
        glyph={<SocialIcon kind="moments" size={GLYPH} />}
        text="朋友圈"
        onPress={() => onShare(WECHAT_MOMENTS)}
      />
      <Pill
        glyph={<SocialIcon kind="wechat" size={GLYPH} />}
        text="微信"
        onPress={() => onShare(WECHAT_FRIEND)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: 8, marginTop: 24, marginHorizontal: pageMargin2 },
  pill: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: 4,
    height: 34,
    borderWidth: 1,
    borderColor: colors.mist,
    borderRadius: 17,
  },
  text: { fontSize: 12 },
});
