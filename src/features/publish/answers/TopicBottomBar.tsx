import { StyleSheet, View } from 'react-native';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { NavBar, TextButton } from '@/components/uiKit';

interface Props {
  onMorePress: () => unknown;
  onAnswerPress: () => unknown;
}

const BAR_HEIGHT = 77;

/** How much of the list's end the bar covers. */
export const BOTTOM_BAR_COVER = BAR_HEIGHT + NavBar.IphoneXTH;

export function TopicBottomBar({ onMorePress, onAnswerPress }: Props) {
  return (
    <View style={styles.dock}>
      <View style={[commonStyles.row, styles.bar]}>
        <TextButton text="更多话题" style={[styles.button, styles.more]} onPress={onMorePress} />
        <TextButton text="参与话题" style={[styles.button, styles.answer]} onPress={onAnswerPress} />
      </View>
      <View style={styles.inset} />
    </View>
  );
}

const styles = StyleSheet.create({
  dock: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  bar: { justifyContent: 'space-evenly', height: BAR_HEIGHT, backgroundColor: 'rgba(255, 255, 255, 0.95)' },
  inset: { height: NavBar.IphoneXTH, backgroundColor: colors.white },
  button: { width: (windowWidth - 49) / 2, height: 47, borderRadius: 6, fontSize: 16, fontWeight: '500' },
  more: { color: colors.text, backgroundColor: colors.ground },
  answer: { color: colors.white, backgroundColor: '#ff5600' },
});
