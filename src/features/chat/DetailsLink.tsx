import { StyleSheet, View } from 'react-native';
import { commonStyles } from '@/components/styles';
import { Arrow, Divider, Text } from '@/components/uiKit';

/** The foot of a card that leads somewhere. The card takes the tap. */
export function DetailsLink() {
  return (
    <View>
      <Divider />
      <View style={[commonStyles.row, styles.row]}>
        <Text style={styles.text}>查看详情</Text>
        <Arrow />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: 42, justifyContent: 'space-between' },
  text: { fontSize: 13 },
});
