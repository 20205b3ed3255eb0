import ImagePlus from 'lucide-react-native/icons/image-plus';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { isTattoo } from '@/app/roles';
import { useOwnerInfo } from '@/app/store/useAppState';
import { PillButton } from '@/components/uiKit';

type Props = {
  /** Slid mostly off the screen, out of the pictures' way. */
  tucked?: boolean;
};

/** Around the pill, for its shadow. */
const MARGIN = 5;

/** Floats over a gallery grid for tattooists, and opens the host's submission screen. */
export function SubmitButton({ tucked }: Props) {
  if (!isTattoo(useOwnerInfo())) return null;
  return (
    <View style={styles.lane}>
      <PillButton
        floating
        text="我要投稿"
        accessibilityLabel="我要投稿"
        icon={ImagePlus}
        height={44}
        hitSlop={MARGIN}
        style={[styles.button, { right: (tucked ? -72 : 5) + MARGIN }]}
        onPress={() => navigation.push('AddGallery')}
      />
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
  button: { position: 'absolute', top: MARGIN, width: 113 },
});
