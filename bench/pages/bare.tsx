// The baseline of the start-up: one screen, and nothing else.
import { StyleSheet, Text, View } from 'react-native';
import { draw } from './firstDrawing';

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});

draw(() => (
  <View style={styles.page}>
    <Text>Quorlin</Text>
  </View>
));
