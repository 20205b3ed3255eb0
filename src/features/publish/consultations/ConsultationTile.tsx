import { StyleSheet } from 'react-native';
import { ReachPicture, type Reach } from '@/assets/publish/ReachPicture';
import { colors } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';

interface Props {
  reach: Reach;
  title: string;
  note: string;
  onPress: () => unknown;
}

export function ConsultationTile({ reach, title, note, onPress }: Props) {
  return (
    <Touchable activeOpacity={0.8} style={styles.tile} onPress={onPress}>
      <ReachPicture reach={reach} style={styles.picture} />
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.note}>{note}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    aspectRatio: 169 / 95,
    alignItems: 'flex-start',
    justifyContent: 'center',
    gap: 9,
    borderRadius: 8,
    overflow: 'hidden',
  },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  title: { marginLeft: 13, fontSize: 18, fontWeight: 'bold', color: colors.white },
  note: {
    marginLeft: 12,
    paddingHorizontal: 9,
    borderRadius: 11,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 22,
    color: colors.white,
    backgroundColor: 'rgba(25, 26, 31, 0.75)',
  },
});
