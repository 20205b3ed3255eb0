import { Alert } from 'react-native';

export function confirmDeletion(title: string, question: string, onDelete: () => unknown) {
  Alert.alert(title, question, [
    { text: '取消', style: 'cancel' },
    { text: '删除', style: 'destructive', onPress: () => void onDelete() },
  ]);
}
