import { StyleSheet, View } from 'react-native';
import { navBarMetrics } from '../metrics';
import { colors, commonStyles } from '../styles';
import { PillButton } from '../widgets/PillButton';
import { Text } from '../widgets/Text';
import { SquareTick } from '../widgets/ticks';
import { Touchable } from '../widgets/Touchable';

interface Props {
  promise: boolean;
  onToggle: () => unknown;
  /** Also called while the box is empty. */
  onSubmit: () => unknown;
}

/** The foot of an application: the promise that the account is the user's own, and the submit button. */
export function PromiseFooter({ promise, onToggle, onSubmit }: Props) {
  const color = promise ? colors.blue : colors.faint;
  return (
    <View style={[commonStyles.footerEdge, styles.footer]}>
      <Touchable
        accessibilityRole="checkbox"
        aria-checked={promise}
        style={[commonStyles.row, styles.promise]}
        onPress={onToggle}
      >
        <SquareTick ticked={promise} />
        <Text style={styles.words}>我承诺此账号为</Text>
        <Text style={styles.stressed}>本人使用</Text>
      </Touchable>
      <PillButton text="提交资料" height={46} color={color} onPress={onSubmit} />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    paddingHorizontal: 24,
    paddingBottom: 14 + navBarMetrics.IphoneXTH,
    backgroundColor: colors.white,
  },
  promise: { alignSelf: 'center', height: 44 },
  words: { marginLeft: 6, fontSize: 13, color: colors.secondary },
  stressed: { fontSize: 13, color: colors.blue },
});
