import { StyleSheet, View } from 'react-native';
import type { Feed } from '@/app/records/feed';
import { colors } from '@/components/styles';
import { SecondHandFeedCard } from './SecondHandFeedCard';
import { ContactSellerButton } from './sellerContact';

interface Props {
  data: Feed;
  connectAlet: (wxnum?: string, phonenum?: string) => unknown;
}

export function SecondHandItem({ data, connectAlet }: Props) {
  return (
    <View style={styles.row}>
      <SecondHandFeedCard feed={data} />
      <ContactSellerButton top={18} onPress={() => connectAlet(data.wxnum, data.phonenum)} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { backgroundColor: colors.white },
});
