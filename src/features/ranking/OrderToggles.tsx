import { StyleSheet } from 'react-native';
import { Chip } from '@/components/uiKit';

interface Props<Key> {
  toggles: readonly (readonly [key: Key, label: string])[];
  /** The one that is on, if any. */
  lit?: Key;
  /** Tapping the lit one turns all off. */
  onChange: (lit: Key | undefined) => unknown;
}

/** Switches of which at most one is on. */
export function OrderToggles<Key extends string>({ toggles, lit, onChange }: Props<Key>) {
  return toggles.map(([key, label]) => (
    <Chip
      key={key}
      text={label}
      look={key === lit ? 'pale' : 'plain'}
      selected={key === lit}
      style={styles.toggle}
      onPress={() => onChange(key === lit ? undefined : key)}
    />
  ));
}

const styles = StyleSheet.create({
  toggle: { paddingHorizontal: 8 },
});
