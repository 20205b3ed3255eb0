import { StyleSheet, Text, View } from 'react-native';

import { ApprovedPicture } from '../approve/ApprovedPicture';
import { colors } from '../colors';

/** The owl beside a ticked seal, over the news that customer relations are open. */
export function ServiceOpenedPicture() {
  return (
    <View style={styles.picture}>
      <ApprovedPicture size={124} />
      <Text style={styles.title}>客情管理开通成功</Text>
      <Text style={styles.link}>查看客情数据</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: 239, height: 212, alignItems: 'center', justifyContent: 'center', gap: 8 },
  title: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  link: { fontSize: 14, fontWeight: '600', color: colors.accent },
});
