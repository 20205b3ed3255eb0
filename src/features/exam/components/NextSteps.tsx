/*
 * Offers a main action as a pill button and a lesser one as an underlined link below it. Both
 * texts and both handlers come from the caller, so the component knows no routes and keeps no
 * state.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/styles';
import { PillButton, Text, Touchable } from '@/components/uiKit';

interface Props {
  button: string;
  link: string;
  /**
   * The result is ignored, so a handler may just as well return a promise.
   */
  onButton: () => unknown;
  onLink: () => unknown;
}

/** The two ways on from the end of the study or of an exam. */
export function NextSteps({ button, link, onButton, onLink }: Props) {
  return (
    <View style={styles.steps}>
      <PillButton text={button} height={46} style={styles.button} onPress={onButton} />
      <Touchable hitSlop={10} onPress={onLink}>
        <Text style={styles.link}>{link}</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  steps: { alignItems: 'center', gap: 20, marginVertical: 36 },
  button: { width: 240 },
  link: { fontSize: 14, color: colors.secondary, textDecorationLine: 'underline' },
});
