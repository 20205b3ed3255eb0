/*
 * Shows material topics as a sideways strip of picture cards under a heading. A tap on a card
 * opens the topic's page in the web view, while the link in the heading is left to the caller
 * through `onAll`.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import type { MaterialTopic } from '@/app/api/feedLists';
import { navigation } from '@/app/navigation/navigation';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { ArrowLink, NetImage, Strip, Text, Touchable } from '@/components/uiKit';
import { ResultTitle } from '../rows/ResultTitle';

interface Props {
  topics: MaterialTopic[];
  onAll: () => unknown;
}

/**
 * Expects at least one topic, as the heading is drawn even for an empty list; the works list
 * checks this before using it.
 */
export function MaterialStrip({ topics, onAll }: Props) {
  return (
    <View>
      <View style={[commonStyles.row, styles.heading]}>
        <ResultTitle>素材专题</ResultTitle>
        <ArrowLink text="全部素材" onPress={onAll} />
      </View>
      <Strip contentContainerStyle={styles.cards}>
        {topics.map(({ title, content, url, image_urls }, index) => (
          <Touchable
            key={index}
            activeOpacity={0.8}
            style={styles.card}
            onPress={() => navigation.push('NativeWebView', { title, content, url })}
          >
            <NetImage source={image_urls?.[0]} style={styles.picture} />
            <LinearGradient
              colors={['#0000001a', '#000000a6']}
              style={[StyleSheet.absoluteFill, styles.shade]}
            >
              <Text numberOfLines={1} style={styles.title}>
                {title}
              </Text>
            </LinearGradient>
          </Touchable>
        ))}
      </Strip>
    </View>
  );
}

/**
 * The picture gives a card its size of 180 by 100, because the shade lies over it absolutely and
 * adds none. `overflow` clips both to the rounded corners. The shade runs from about 10% black (1a
 * is 26 of 255) to 65% (a6 is 166), which keeps the white title at the bottom readable.
 */
const styles = StyleSheet.create({
  heading: { justifyContent: 'space-between', paddingRight: 12 },
  cards: { gap: 8, paddingHorizontal: pageMargin2 },
  card: { borderRadius: 6, overflow: 'hidden' },
  picture: { width: 180, height: 100, backgroundColor: colors.line },
  shade: { justifyContent: 'flex-end', padding: 10 },
  title: { fontSize: 13, fontWeight: '600', color: colors.white },
});
