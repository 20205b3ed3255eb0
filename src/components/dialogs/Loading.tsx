import { memo } from 'react';
import { ActivityIndicator, Pressable, StyleSheet } from 'react-native';
import { colors, commonStyles } from '../styles';
import { Text } from '../widgets/Text';
import { Overlay } from './Overlay';

interface Props {
  visible?: boolean;
  text?: string;
  onPress?: () => unknown;
}

/** The busy overlay: nothing beneath it can be touched. */
export const Loading = memo(
  function Loading({ visible, text = '加载中', onPress }: Props) {
    return (
      <Overlay visible={visible}>
        <Pressable testID="loading" aria-busy style={[commonStyles.center, styles.box]} onPress={onPress}>
          <ActivityIndicator size="large" color={colors.white} />
          <Text style={styles.text}>{text}</Text>
        </Pressable>
      </Overlay>
    );
  },
  (before, after) => before.visible === after.visible && before.text === after.text,
);

const styles = StyleSheet.create({
  // Grows for the longer progress texts of uploads.
  box: {
    minWidth: 100,
    minHeight: 100,
    maxWidth: 220,
    padding: 10,
    borderRadius: 10,
    backgroundColor: '#0009',
  },
  text: { marginTop: 10, color: colors.white, textAlign: 'center' },
});
