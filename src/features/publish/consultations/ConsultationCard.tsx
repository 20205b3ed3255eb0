import MapPin from 'lucide-react-native/icons/map-pin';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import type { Feed } from '@/app/records/feed';
import { regionName } from '@/app/regions';
import { feedShowCreateTime } from '@/components/format';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { Divider, Horizontal, NetImage, Text, Touchable } from '@/components/uiKit';
import { ConsultationAuthor } from './ConsultationAuthor';

interface Props {
  data: Feed;
  /** A dark label beside the author. It takes the place of the time, which moves to the foot. */
  action?: string;
  maxPictures?: number;
  isNew?: boolean;
  showCity?: boolean;
  /** In place of opening the consultation. */
  onPress?: () => unknown;
}

const PICTURE_SIDE = (windowWidth - 69) / 4;

export const openConsultation = (data: Feed) => navigation.push('QuestionDetail', data, true);

function Line({ label, value, lines }: { label: string; value?: string; lines?: number }) {
  return (
    <Text numberOfLines={lines} style={styles.line}>
      <Text style={styles.label}>{label}</Text>
      {value}
    </Text>
  );
}

/** A fan's request for a tattoo: who asks, for what, where and when. */
export const ConsultationCard = memo(function ConsultationCard(props: Props) {
  const {
    data,
    action,
    maxPictures = 4,
    isNew,
    showCity = true,
    onPress = () => openConsultation(data),
  } = props;
  const pictures = data.image_urls?.slice(0, maxPictures) ?? [];
  const city = showCity ? regionName(data.region) : '';
  const time = <Text style={styles.time}>{feedShowCreateTime(data.created)}</Text>;

  return (
    <Touchable activeOpacity={0.8} style={styles.card} onPress={onPress}>
      <ConsultationAuthor userInfo={data.userInfo} isNew={isNew}>
        {action ? <Text style={styles.action}>{action}</Text> : time}
      </ConsultationAuthor>
      <View style={styles.lines}>
        <Line label="纹身部位：" value={data.position} />
        <Line label="意向时间：" value={data.intentionalTime} />
        <Line label="想纹什么：" value={data.tattoo} lines={2} />
      </View>
      {pictures.length > 0 && (
        <>
          {!!action && <Divider />}
          <Text style={styles.caption}>参考图片</Text>
          <Horizontal style={styles.pictures}>
            {pictures.map((url, index) => (
              <NetImage key={index} testID="reference-picture" source={url} style={styles.picture} />
            ))}
          </Horizontal>
        </>
      )}
      <View style={commonStyles.row}>
        {!!action && time}
        {!!city && (
          <View style={[commonStyles.row, styles.chip]}>
            <MapPin size={11} color={colors.secondary} />
            <Text style={styles.city}>{city}</Text>
          </View>
        )}
      </View>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  card: {
    gap: 11,
    marginHorizontal: 12,
    marginVertical: 6,
    padding: 15,
    borderRadius: 10,
    backgroundColor: colors.white,
    boxShadow: '0 1px 8px rgba(25, 26, 31, 0.08)',
  },
  action: {
    paddingHorizontal: 13,
    borderRadius: 14,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 28,
    color: colors.white,
    backgroundColor: colors.ink,
  },
  time: { fontSize: 12, color: colors.muted },
  lines: { gap: 4 },
  line: { fontSize: 14, lineHeight: 21, color: colors.ink },
  label: { color: colors.muted },
  caption: { fontSize: 13, color: colors.muted },
  pictures: { gap: 5, marginTop: -3 },
  picture: {
    width: PICTURE_SIDE,
    height: PICTURE_SIDE,
    borderRadius: 4,
    backgroundColor: colors.ground,
  },
  chip: {
    gap: 3,
    height: 22,
    marginLeft: 'auto',
    paddingHorizontal: 8,
    borderRadius: 11,
    backgroundColor: colors.ground,
  },
  city: { fontSize: 11, color: colors.secondary },
});
