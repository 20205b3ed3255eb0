import { StyleSheet, View } from 'react-native';
import { colors, pageBgColor } from '../styles';
import { Text } from '../widgets/Text';

interface Props {
  title?: string;
  inset: number;
}

/** The grey band across the top of the square dialogs. */
export function TitleStrip({ title, inset }: Props) {
  return (
    <View style={[styles.strip, { paddingHorizontal: inset }]}>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { height: 30, justifyContent: 'center', backgroundColor: pageBgColor },
  title: { fontSize: 12, color: colors.muted },
});
