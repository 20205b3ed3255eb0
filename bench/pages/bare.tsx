// The baseline of the start-up: one screen, and nothing else. Android's `First` draws the logo, and so can this one.
import { StyleSheet, Text, View } from 'react-native';
import { Logo } from '@/assets/brand/Logo';
import { draw } from './firstDrawing';

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});

draw(() => (
  <View style={styles.page}>
    {location.search.includes('logo') ? <Logo width={200} /> : <Text>Quorlin</Text>}
  </View>
));
