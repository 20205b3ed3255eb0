import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors, commonStyles } from '../styles';
import { ArrowLink } from './ArrowLink';
import { Text } from './Text';

type Props = {
  title?: string;
  link?: string;
  onLink: () => unknown;
  /** For a dark ground. */
  light?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A section's title, with a link to all of its kind. */
export function SectionHeading({ title, link = '查看全部', onLink, light, style }: Props) {
  const linkColor = light ? 'rgba(255,255,255,0.7)' : colors.muted;
  return (
    <View style={[commonStyles.row, styles.row, style]}>
      <Text numberOfLines={1} style={[styles.title, light && styles.lightTitle]}>
        {title}
      </Text>
      <ArrowLink text={link} color={linkColor} onPress={onLink} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: 50 },
  title: { flex: 1, fontSize: 17, fontWeight: '600', color: colors.ink },
  lightTitle: { color: colors.white },
});
