import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, commonStyles, pageBgColor } from '../styles';
import { Divider } from '../widgets/Divider';
import { Text } from '../widgets/Text';
import { TextButton } from '../widgets/TextButton';
import { BottomSheet, type BottomSheetProps } from './BottomSheet';

export interface SheetAction {
  text: string;
  color?: string;
  onPress: () => unknown;
}

interface Props extends Omit<BottomSheetProps, 'children'> {
  title?: string;
  actions: readonly SheetAction[];
  cancelText?: string;
  /** Called by the cancel row, and by the backdrop unless that has a handler of its own. */
  onCancel: () => unknown;
}

/** A list of actions above a cancel row. Choosing one leaves the sheet open for its owner to hide. */
export function ActionSheet({ title, actions, cancelText = '取消', onCancel, ...sheet }: Props) {
  return (
    <BottomSheet onBackdropPress={onCancel} onBackKey={onCancel} {...sheet}>
      {title ? <Text style={[commonStyles.stateText, styles.title]}>{title}</Text> : null}
      <ScrollView bounces={false}>
        {actions.map(({ text, color = colors.ink, onPress }, index) => (
          <View key={text}>
            {index > 0 || title ? <Divider /> : null}
            <TextButton text={text} style={[styles.row, { color }]} onPress={onPress} />
          </View>
        ))}
      </ScrollView>
      <Divider thickness={8} color={pageBgColor} />
      <TextButton text={cancelText} style={styles.row} onPress={onCancel} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  title: { padding: 15, fontSize: 13 },
  row: { height: 52, fontSize: 16, color: colors.ink },
});
