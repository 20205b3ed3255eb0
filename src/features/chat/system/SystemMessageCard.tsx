import { StyleSheet, View } from 'react-native';
import { advertiseStatisticsAPI } from '@/app/api/statistics';
import { navigation } from '@/app/navigation/navigation';
import { dateStrFormat } from '@/components/dateFormat';
import { windowWidth } from '@/components/metrics';
import { colors, pageMargin2 } from '@/components/styles';
import { NetImage, Text, Touchable } from '@/components/uiKit';
import type { SystemMessage } from '../cardApi';
import { DetailsLink } from '../DetailsLink';
import { targetOfLink } from './messageLink';

interface Props {
  message: SystemMessage;
}

const SYSTEM_MESSAGE_TAP = 3;
const PADDING = 14;

export function SystemMessageCard({ message: { title, createdTime, img, content, url } }: Props) {
  function follow() {
    void advertiseStatisticsAPI(SYSTEM_MESSAGE_TAP, url);
    if (!url) return;
    const { name, params } = targetOfLink(url);
    navigation.pushByName(name, params);
  }

  return (
    <Touchable activeOpacity={url ? 0.8 : 1} style={styles.card} onPress={follow}>
      <View style={styles.body}>
        <Text style={styles.title}>{title || '系统消息'}</Text>
        <Text style={styles.date}>{dateStrFormat(createdTime, 'YYYY年MM月DD日')}</Text>
        {!!img && <NetImage source={img} style={styles.picture} />}
        <Text numberOfLines={4} style={styles.content}>
          {content}
        </Text>
      </View>
      {!!url && <DetailsLink />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    marginTop: 12,
    marginHorizontal: pageMargin2,
    paddingHorizontal: PADDING,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  body: { gap: 8, paddingVertical: PADDING },
  title: { fontSize: 16, fontWeight: '600', color: colors.ink },
  date: { fontSize: 12, color: colors.muted },
  picture: {
    width: windowWidth - 2 * (pageMargin2 + PADDING),
    height: 155,
    borderRadius: 4,
    backgroundColor: colors.ground,
  },
  content: { fontSize: 14, lineHeight: 21, color: colors.secondary },
});
