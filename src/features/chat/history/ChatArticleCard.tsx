import { StyleSheet, View } from 'react-native';
import { toInformation } from '@/app/navigation/toInformation';
import { chatArticleTime } from '@/components/format';
import { windowWidth } from '@/components/metrics';
import { colors, pageMargin2 } from '@/components/styles';
import { NetImage, Text, Touchable } from '@/components/uiKit';
import type { OfficialArticleMessage } from '../cardApi';
import { DetailsLink } from '../DetailsLink';

interface Props {
  message: OfficialArticleMessage;
}

/** The value stays as the address spells it. An address with a second "?" names no article. */
function feedIdOf(address: string) {
  const [, query, ...rest] = address.split('?');
  if (query === undefined || rest.length > 0) return '';
  const pairs = query.split('&').map((pair) => pair.split('='));
  return pairs.find(([name]) => name === 'feedId')?.[1] ?? '';
}

export function ChatArticleCard({ message }: Props) {
  const { title, img, jump } = message.payload?.ext ?? {};
  const time = chatArticleTime(message.timestamp);

  function openArticle() {
    if (jump) toInformation({ url: jump, _id: feedIdOf(jump), title, img });
  }

  return (
    <View style={styles.entry}>
      {!!time && <Text style={styles.time}>{time}</Text>}
      <Touchable activeOpacity={0.8} style={styles.card} onPress={openArticle}>
        <NetImage source={img} style={styles.cover} />
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.title}>
            {title}
          </Text>
          <DetailsLink />
        </View>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  entry: { gap: 10, paddingTop: 18, paddingHorizontal: pageMargin2 },
  time: {
    alignSelf: 'center',
    paddingHorizontal: 10,
    borderRadius: 10,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 20,
    color: colors.white,
    backgroundColor: colors.faint,
  },
  card: { borderRadius: 6, overflow: 'hidden', backgroundColor: colors.white },
  cover: { width: windowWidth - 2 * pageMargin2, height: 135, backgroundColor: colors.mist },
  texts: { paddingHorizontal: 12 },
  title: { marginVertical: 12, fontSize: 16, lineHeight: 23, fontWeight: '600', color: colors.ink },
});
