/*
 * Draws the home page's picture ad over a dimmed page. The page decides whether the banner is due
 * and holds the visibility; this component only reports closing, by the ring or the back key, and
 * hands a pressed banner to the host.
 */
import { StyleSheet, View } from 'react-native';
import { ReVoravaduz } from '@/app/host/ReVoravaduz';
import type { AdBanner } from '@/app/records/adBanner';
import { CloseRing } from '@/components/dialogs/CloseRing';
import { Overlay } from '@/components/dialogs/Overlay';
import { colors, commonStyles } from '@/components/styles';
import { NetImage, Text, Touchable } from '@/components/uiKit';

interface Props {
  visible: boolean;
  homeDialogBanner: AdBanner;
  onClose: () => void;
}

export function HomeAdDialog({ visible, homeDialogBanner, onClose }: Props) {
  // The dialog closes before the host opens the ad, so the user doesn't find it still open on
  // coming back.
  const open = () => {
    onClose();
    ReVoravaduz.onClickAdDialog(homeDialogBanner);
  };

  return (
    // Beneath the coupon entry, which the page draws after it.
    <Overlay visible={visible} dim={0.7} zIndex={0} onBackKey={onClose}>
      <View role="dialog" testID="dialog" style={commonStyles.center}>
        <Touchable accessibilityLabel="查看广告" activeOpacity={1} onPress={open}>
          <NetImage source={homeDialogBanner.img} style={styles.picture} />
          <View style={[commonStyles.center, styles.button]}>
            <Text numberOfLines={1} style={styles.title}>
              {homeDialogBanner.title}
            </Text>
          </View>
        </Touchable>
        <CloseRing size={24} onPress={onClose} />
      </View>
    </Overlay>
  );
}

/**
 * The title plate lies over the picture, 22 above its lower edge. Its radius is half its height of
 * 42, which gives round ends.
 */
const styles = StyleSheet.create({
  picture: { width: 315, height: 425, borderRadius: 12, backgroundColor: colors.ground },
  button: {
    position: 'absolute',
    bottom: 22,
    alignSelf: 'center',
    width: 145,
    height: 42,
    borderRadius: 21,
    backgroundColor: colors.accent,
  },
  title: { fontSize: 16, fontWeight: '600', color: colors.white },
});
