/*
 * Asks in a native alert before running `onDelete`; cancelling or dismissing it runs nothing.
 */
import { Alert, type AlertButton } from 'react-native';

export function confirmDeletion(title: string, question: string, onDelete: () => unknown) {
  const buttons: AlertButton[] = [
    { text: '取消', style: 'cancel' },
    { text: '删除', style: 'destructive', onPress: () => void onDelete() },
  ];
  Alert.alert(title, question, buttons, { cancelable: true });
}
