/*
 * Draws an icon with an optional text beside it, for the actions and counts of a post. `kind`
 * picks the icon and the spoken label from one table, and `active` sets the colour, the fill and
 * the wording of that label.
 */
import Eye from 'lucide-react-native/icons/eye';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Share2 from 'lucide-react-native/icons/share-2';
import Star from 'lucide-react-native/icons/star';
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';

interface Props {
  kind: keyof typeof KINDS;
  /** Liked, or collected. */
  active?: boolean | number;
  text?: string | number;
  /**
   * Sizes the icon alone; the text is changed through `textStyle`.
   */
  size?: number;
  /** The colour while it is not active. */
  idleColor?: string;
  /** Without it the button still keeps the tap from the card around it. */
  onPress?: () => unknown;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * The keys are the allowed values of `kind`, so a new entry here is all that a new kind needs. An
 * active button puts 取消 before the label, as in 取消点赞.
 */
const KINDS = {
  share: { Icon: Share2, label: '分享' },
  visits: { Icon: Eye, label: '浏览量' },
  collect: { Icon: Star, label: '收藏' },
  like: { Icon: ThumbsUp, label: '点赞' },
  comment: { Icon: MessageCircle, label: '评论' },
};

export function FeedActionButton({
  kind,
  active,
  text = '',
  size = 19,
  idleColor = colors.secondary,
  onPress,
  style,
  textStyle,
}: Props) {
  const { Icon, label } = KINDS[kind];
  // Any truthy value counts as active, so 1 lights the button and 0 leaves it idle.
  const color = active ? colors.accent : idleColor;
  // Only an empty string hides the text; a number 0 would be shown. A text that starts with a
  // blank, such as ' 收藏', drops the left margin of 4, since the blank already separates it from
  // the icon.
  return (
    <Touchable
      accessibilityLabel={active ? `取消${label}` : label}
      accessibilityRole={onPress ? 'button' : 'text'}
      hitSlop={6}
      style={[commonStyles.row, styles.button, style]}
      onPress={onPress}
    >
      <Icon size={size} strokeWidth={1.6} color={color} fill={active ? colors.accentSoft : 'none'} />
      {text === '' ? null : (
        <Text style={[styles.text, { color }, String(text).startsWith(' ') && styles.afterBlank, textStyle]}>
          {text}
        </Text>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { minHeight: 44 },
  text: { marginLeft: 4, fontSize: 13 },
  afterBlank: { marginLeft: 0 },
});
