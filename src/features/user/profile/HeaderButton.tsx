import Check from 'lucide-react-native/icons/check';
import { StyleSheet } from 'react-native';
import { colors } from '@/components/styles';
import { PillButton } from '@/components/uiKit';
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
export function HeaderButton({ text, icon, isPrimary, isSmall, onPress }: Props) {
  return (
    <PillButton
      text={text}
      icon={icon}
      height={isSmall ? 26 : 34}
      color={isPrimary ? colors.accent : GLASS}
      style={isSmall ? styles.small : styles.button}
      onPress={onPress}
    />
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
  button: { paddingHorizontal: 18 },
  small: { minWidth: 0 },
});
