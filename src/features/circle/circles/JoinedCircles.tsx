import { StyleSheet, View } from 'react-native';
import type { Topic } from '@/app/records/topic';
import { countTrans } from '@/components/countFormat';
import { windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { Strip, Text, Touchable } from '@/components/uiKit';
import { CircleIcon } from '../components/CircleIcon';
import { NoJoinedCircles } from '../components/NoJoinedCircles';
import { UnreadBadge } from '../components/UnreadBadge';
import { CARD_INSET } from './CirclesCard';

type Props = { circles: Topic[]; onOpen: (topic: Topic) => unknown };

const ICON_SIZE = (windowWidth - 72) / 4;

export function JoinedCircles({ circles, onOpen }: Props) {
  if (circles.length === 0) return <NoJoinedCircles height={104} />;
  return (
    <Strip contentContainerStyle={styles.row}>
      {circles.map((topic, index) => (
        <Touchable key={index} style={styles.cell} onPress={() => onOpen(topic)}>
          <View>
            <CircleIcon pictures={topic.thumbUrlList} size={ICON_SIZE} radius={10} />
            <UnreadBadge count={topic.unreadCount} most={99} />
          </View>
          <Text numberOfLines={1} style={styles.name}>
            {topic.originalTitle}
          </Text>
          <Text numberOfLines={1} style={styles.members}>{`${countTrans(topic.follower_count)}人加入`}</Text>
        </Touchable>
      ))}
    </Strip>
  );
}

const styles = StyleSheet.create({
  row: { gap: 10, paddingTop: 6, paddingHorizontal: CARD_INSET },
  cell: { width: ICON_SIZE },
  name: { marginTop: 8, fontSize: 12, fontWeight: '500', color: colors.ink, textAlign: 'center' },
  members: { marginTop: 2, fontSize: 10, color: colors.muted, textAlign: 'center' },
});
