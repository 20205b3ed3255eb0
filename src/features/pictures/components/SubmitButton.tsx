import ImagePlus from 'lucide-react-native/icons/image-plus';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { isTattoo } from '@/app/roles';
import { useOwnerInfo } from '@/app/store/useAppState';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';

type Props = {
  /** Slid mostly off the screen, out of the pictures' way. */
  tucked?: boolean;
};

/** Floats over a gallery grid for tattooists, and opens the host's submission screen. */
export function SubmitButton({ tucked }: Props) {
  if (!isTattoo(useOwnerInfo())) return null;
  return (
    <View style={styles.lane}>
      <Touchable
        accessibilityLabel="我要投稿"
        activeOpacity={0.85}
        style={[styles.button, { right: tucked ? -72 : 5 }]}
        onPress={() => navigation.push('AddGallery')}
      >
        <View style={[commonStyles.row, styles.pill]}>
          <ImagePlus size={20} color={colors.white} />
          <Text style={styles.text}>我要投稿</Text>
        </View>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  lane: {
    position: 'absolute',
    right: 0,
    bottom: 50,
    width: 128,
    height: 54,
    overflow: 'hidden',
    pointerEvents: 'box-none',
  },
  button: { position: 'absolute', width: 123, height: 54, padding: 5 },
  pill: {
    flex: 1,
    justifyContent: 'space-evenly',
    paddingHorizontal: 4,
    borderRadius: 22,
    backgroundColor: colors.accent,
    boxShadow: '0 1px 4px #0004',
  },
  text: { fontSize: 14, fontWeight: '600', color: colors.white },
});
