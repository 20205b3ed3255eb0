/*
 * Shows a full-screen pause with a single button that leads on to the profile pages. The parent
 * owns the visibility: pressing the button only calls `infoReady`, and the cover goes once the
 * parent passes `visible` as false.
 */
import { StyleSheet, View } from 'react-native';
import { ReadyPicture } from '@/assets/guide/ReadyPicture';
import { scaled } from '@/components/metrics';
import { colors, commonStyles, layers } from '@/components/styles';
import { WideButton } from '../components/buttons';
import { FormPage } from '../components/FormPage';
import { Heading } from '../components/texts';

interface Props {
  visible: boolean;
  infoReady: () => unknown;
}

/** Covers the whole screen between the questionnaire and the profile pages. */
export function GuideReady({ visible, infoReady }: Props) {
  // Hidden means not rendered at all, so no invisible layer is left to catch touches meant for the
  // pages below.
  if (!visible) return null;
  return (
    <FormPage
      style={[StyleSheet.absoluteFill, styles.cover]}
      footer={<WideButton text="完善资料，准备开始" onPress={infoReady} />}
    >
      <View style={[commonStyles.fill, commonStyles.center, styles.content]}>
        <ReadyPicture size={scaled(300)} />
        <Heading title="太好了，我们更懂你了" hint="再介绍一下自己，就能遇见合拍的图案和纹身师" />
      </View>
    </FormPage>
  );
}

/**
 * The opaque background and the overlay layer both matter, since the pager stays mounted
 * underneath.
 */
const styles = StyleSheet.create({
  cover: { zIndex: layers.overlay, backgroundColor: colors.white },
  content: { paddingTop: 60 },
});
