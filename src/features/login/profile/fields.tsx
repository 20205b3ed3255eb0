/*
 * Holds the form fields of the profile pages: a text line, a box that opens a picker, a place of
 * residence and an avatar. They keep no state: each shows what it is given and reports presses to
 * its page. `PlaceField` builds on `ChoiceBox`, which shares its box style with `LineInput`, so
 * typed and picked values look alike.
 */
import Camera from 'lucide-react-native/icons/camera';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import LocateFixed from 'lucide-react-native/icons/locate-fixed';
import { StyleSheet, View } from 'react-native';
import { pictureUri, type PictureEntry } from '@/app/upload/pictures';
import { colors, commonStyles } from '@/components/styles';
import { Avatar, Input, Text, Touchable } from '@/components/uiKit';
import type { InputProps } from '@/components/widgets/Input';
import { hasPlace, type Place } from './answers';

/**
 * The two defaults stand before the spread, so a caller can turn capitals or correction back on.
 * `style` is taken out and added last, since in the spread it would be replaced by the box style.
 */
export function LineInput({ style, ...input }: InputProps) {
  return (
    <Input autoCapitalize="none" autoCorrect={false} {...input} style={[styles.box, styles.value, style]} />
  );
}

/**
 * `label` is not drawn. It names the box for accessibility, while `text` is what the user sees, be
 * it a value or a prompt.
 */
type ChoiceBoxProps = { label: string; text: string; isEmpty?: boolean; onPress: () => unknown };

/** Shows a value that is chosen in a picker. */
export function ChoiceBox({ label, text, isEmpty, onPress }: ChoiceBoxProps) {
  return (
    <Touchable accessibilityLabel={label} style={[commonStyles.row, styles.box]} onPress={onPress}>
      <Text numberOfLines={1} style={[commonStyles.fill, styles.value, isEmpty && styles.placeholder]}>
        {text}
      </Text>
      <ChevronDown size={18} color={colors.muted} />
    </Touchable>
  );
}

type PlaceFieldProps = {
  place: Place;
  onPress: () => unknown;
  /** Without it the link is not drawn. */
  onLocate?: () => unknown;
};

/**
 * Locating is left to the page: the link only calls `onLocate`, and the result comes back as a new
 * `place`.
 */
export function PlaceField({ place, onPress, onLocate }: PlaceFieldProps) {
  // Names are joined by spaces, so `['浙江省', '杭州市', '西湖区']` reads `浙江省 杭州市 西湖区`. A missing or an
  // empty list both end in the prompt, and `hasPlace` then has it drawn in the placeholder colour.
  const text = place.addressText?.join(' ') || '点击选择';
  return (
    <>
      <ChoiceBox label="选择城市" text={text} isEmpty={!hasPlace(place)} onPress={onPress} />
      {onLocate && (
        <Touchable style={[commonStyles.row, styles.link]} onPress={onLocate}>
          <LocateFixed size={15} color={colors.accent} />
          <Text style={styles.linkText}>选择当前定位</Text>
        </Touchable>
      )}
    </>
  );
}

/**
 * The whole field is one touch target, caption and camera badge included. An empty `avatar` skips
 * `pictureUri` and goes to `Avatar` as it is.
 */
export function AvatarField({ avatar, onPress }: { avatar: PictureEntry; onPress: () => unknown }) {
  return (
    <Touchable activeOpacity={0.8} style={styles.avatarField} onPress={onPress}>
      <View style={styles.ring}>
        <Avatar diameter={148} source={avatar && pictureUri(avatar)} />
        <View style={[commonStyles.center, styles.camera]}>
          <Camera size={20} color={colors.white} />
        </View>
      </View>
      <Text style={styles.caption}>点击选择头像</Text>
    </Touchable>
  );
}

/**
 * The ring is 168 wide: 148 for the avatar, 16 for padding and 4 for the border. Its radius of 90
 * is more than half of that, so it stays a circle. A larger avatar needs a larger radius.
 */
const styles = StyleSheet.create({
  box: { height: 56, paddingHorizontal: 18, borderRadius: 16, backgroundColor: colors.ground },
  value: { fontSize: 16, color: colors.ink },
  placeholder: { color: colors.placeholder },
  link: { alignSelf: 'center', gap: 5, marginTop: 8, padding: 10 },
  linkText: { fontSize: 14, color: colors.accent },
  avatarField: { alignSelf: 'center', alignItems: 'center', marginTop: 20 },
  ring: {
    padding: 8,
    borderRadius: 90,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: colors.accentSoft,
  },
  camera: {
    position: 'absolute',
    right: 2,
    bottom: 2,
    width: 46,
    height: 46,
    borderRadius: 23,
    borderWidth: 3,
    borderColor: colors.white,
    backgroundColor: colors.accent,
  },
  caption: { marginTop: 18, fontSize: 14, color: colors.muted },
});
