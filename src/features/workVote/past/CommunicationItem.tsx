import { StyleSheet, View } from 'react-native';
import { openHostPage } from '@/app/host/hostPages';
import { windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { NetImage, Text, Touchable } from '@/components/uiKit';
import type { CommunicationTopic } from '../voteTypes';

interface Props {
  item: CommunicationTopic;
}

const WIDTH = windowWidth - 40;

export function CommunicationItem({ item: { topicId, title, describe, images } }: Props) {
  // Without a size, the picture measures itself.
  const height = images?.width && images.height ? (WIDTH * images.height) / images.width : undefined;
  return (
    <Touchable
      activeOpacity={0.85}
      style={styles.card}
      onPress={() => openHostPage('topicDetail', { topicId })}
    >
      <NetImage source={images?.url} style={{ width: WIDTH, height }} />
      <View style={styles.words}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.describe}>{describe}</Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    width: WIDTH,
    alignSelf: 'center',
    marginTop: 15,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.ground,
  },
  words: { gap: 5, padding: 14 },
  title: { fontSize: 16, fontWeight: '600', color: colors.ink },
  describe: { fontSize: 12, color: colors.muted },
});
