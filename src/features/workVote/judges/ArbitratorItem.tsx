import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { HonourBadge } from '@/assets/workVote/marks';
import { colors, commonStyles } from '@/components/styles';
import { NetImage, Text, Touchable } from '@/components/uiKit';
import type { Arbitrator } from '../types';

const SIDE = 125;

export function ArbitratorItem({ judge: { userId = '', name, images, desc } }: { judge: Arbitrator }) {
  return (
    <Touchable
      activeOpacity={0.85}
      style={styles.row}
      onPress={() => navigation.push('WorkVoteNounDetail', { userId: String(userId) })}
    >
      <NetImage source={images?.[0]} style={styles.picture} />
      <View style={styles.panel}>
        <View style={commonStyles.row}>
          <Text numberOfLines={1} style={styles.name}>
            {name}{' '}
          </Text>
          <HonourBadge />
        </View>
        <Text numberOfLines={2} style={styles.desc}>
          {desc}
        </Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { height: 145, flexDirection: 'row', marginBottom: 10, padding: 10, backgroundColor: colors.white },
  picture: { width: SIDE, height: SIDE, backgroundColor: colors.mist },
  panel: {
    flex: 1,
    justifyContent: 'center',
    gap: 10,
    paddingHorizontal: 14,
    backgroundColor: colors.ground,
  },
  name: { flexShrink: 1, fontSize: 17, fontWeight: '700', color: colors.ink },
  desc: { fontSize: 13, lineHeight: 20, color: colors.secondary },
});
