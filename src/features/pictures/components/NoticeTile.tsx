import ImageOff from 'lucide-react-native/icons/image-off';
import Lock from 'lucide-react-native/icons/lock';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { Text } from '@/components/uiKit';

const NOTICES = {
  privateSet: { Glyph: Lock, text: '图集被原作者设为私密' },
  deletedSet: { Glyph: ImageOff, text: '图集已被原作者删除' },
  deletedPicture: { Glyph: ImageOff, text: '图片已被原作者删除' },
};

type Props = { kind: keyof typeof NOTICES; style: StyleProp<ViewStyle> };

/** Stands where a picture may not or cannot be shown, and says why. */
export function NoticeTile({ kind, style }: Props) {
  const { Glyph, text } = NOTICES[kind];
  return (
    <View style={[commonStyles.center, styles.tile, style]}>
      <Glyph size={34} color={colors.faint} strokeWidth={1.5} />
      <Text numberOfLines={1} style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { borderRadius: 5, backgroundColor: colors.ground },
  text: { marginTop: 12, fontSize: 12, color: colors.muted },
});
