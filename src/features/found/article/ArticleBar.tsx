import Heart from 'lucide-react-native/icons/heart';
import MessageSquareText from 'lucide-react-native/icons/message-square-text';
import PenLine from 'lucide-react-native/icons/pen-line';
import Share from 'lucide-react-native/icons/share-2';
import Star from 'lucide-react-native/icons/star';
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { CountBadge, IconButton, NavBar, Text, Touchable } from '@/components/uiKit';

interface Props {
  /** The dark bar has the heart before the star. */
  dark?: boolean;
  /** The number on the comment button. */
  badge?: number;
  liked: boolean;
  isFavorite: boolean;
  onWrite: () => unknown;
  onComments: () => unknown;
  onLike: () => unknown;
  onCollect: () => unknown;
  /** Adds a share button. */
  onShare?: () => unknown;
}

const LIGHT = { ground: colors.white, field: colors.ground, hint: colors.muted, glyph: colors.text };
const DARK = { ground: colors.night, field: colors.slate, hint: colors.faint, glyph: colors.white };

export const WRITE_HINT = '写评论...';

/** How a heart or a star is drawn: filled once the reader has given it. */
export const markLook = (isOn: boolean, offColor: string) =>
  isOn ? { color: colors.accent, fill: colors.accent } : { color: offColor, fill: 'none' };

/** The bar at the foot of an article. */
export function ArticleBar({ dark, badge, liked, isFavorite, onShare, ...handlers }: Props) {
  const { ground, field, hint, glyph } = dark ? DARK : LIGHT;
  const button = { size: 22, strokeWidth: 1.7, color: glyph, hitSlop: 0, style: styles.button };
  const like = (
    <IconButton
      {...button}
      {...markLook(liked, glyph)}
      icon={Heart}
      label={liked ? '取消点赞' : '点赞'}
      onPress={handlers.onLike}
    />
  );
  const collect = (
    <IconButton
      {...button}
      {...markLook(isFavorite, glyph)}
      icon={Star}
      label={isFavorite ? '取消收藏文章' : '收藏文章'}
      onPress={handlers.onCollect}
    />
  );

  return (
    <View style={[commonStyles.row, styles.bar, { backgroundColor: ground }]}>
      <Touchable
        style={[commonStyles.row, styles.field, { backgroundColor: field }]}
        onPress={handlers.onWrite}
      >
        <PenLine size={14} color={hint} />
        <Text numberOfLines={1} style={[styles.hint, { color: hint }]}>
          {WRITE_HINT}
        </Text>
      </Touchable>
      <View>
        <IconButton {...button} icon={MessageSquareText} label="查看评论" onPress={handlers.onComments} />
        {badge !== undefined && <CountBadge text={badge} style={[styles.badge, badge > 9 && styles.wide]} />}
      </View>
      {dark && like}
      {collect}
      {!dark && like}
      {onShare && <IconButton {...button} icon={Share} label="分享文章" onPress={onShare} />}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    paddingLeft: pageMargin2,
    paddingRight: 5,
    paddingBottom: NavBar.IphoneXTH,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
  },
  field: { flex: 1, gap: 6, height: 34, marginRight: 8, paddingHorizontal: 12, borderRadius: 17 },
  hint: { flexShrink: 1, fontSize: 13 },
  button: { width: 44, height: 50 },
  badge: { position: 'absolute', top: 6, left: 24, pointerEvents: 'none' },
  wide: { paddingHorizontal: 3 },
});
