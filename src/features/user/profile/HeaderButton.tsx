import Check from 'lucide-react-native/icons/check';
import { StyleSheet } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import type { Icon } from '@/components/widgets/IconButton';
import { GLASS } from './layout';

interface Props {
  text: string;
  icon?: Icon;
  isPrimary?: boolean;
  isSmall?: boolean;
  onPress: () => unknown;
}

/** A button on the background picture. */
export function HeaderButton({ text, icon: Glyph, isPrimary, isSmall, onPress }: Props) {
  return (
    <Touchable
      style={[commonStyles.row, styles.button, isPrimary && styles.primary, isSmall && styles.small]}
      onPress={onPress}
    >
      {Glyph && <Glyph size={13} color={colors.white} strokeWidth={2.5} />}
      <Text style={[styles.text, isSmall && styles.smallText]}>{text}</Text>
    </Touchable>
  );
}

interface FollowProps extends Pick<Props, 'isSmall' | 'onPress'> {
  isFollowed: boolean;
  followText?: string;
}

export function HeaderFollowButton({ isFollowed, followText = '+ 关注', ...button }: FollowProps) {
  if (isFollowed) return <HeaderButton {...button} text="已关注" icon={Check} />;
  return <HeaderButton {...button} isPrimary text={followText} />;
}

const styles = StyleSheet.create({
  button: { height: 34, gap: 3, paddingHorizontal: 18, borderRadius: 17, backgroundColor: GLASS },
  primary: { backgroundColor: colors.accent },
  small: { height: 26, paddingHorizontal: 11 },
  text: { fontSize: 14, fontWeight: '600', color: colors.white },
  smallText: { fontSize: 12 },
});
