/*
 * Draws a pressable row with an optional small picture and a title of one line. The caller decides
 * the height, the picture size and what a press opens.
 */
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { NetImage, Text, Touchable } from '@/components/uiKit';

interface Props {
  picture?: string;
  pictureSize: number;
  title?: string;
  height: number;
  onPress: () => unknown;
  /**
   * Comes last in the list, so it can override the margins, the height and the inset.
   */
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

/** A light band that stands for something a post refers to, such as a manuscript or a Q&A topic. */
export function LinkBand({ picture, pictureSize, title, height, onPress, style, titleStyle }: Props) {
  // The space left over in height, halved, is also the space on the left: 57 and 33 give 12. It
  // stays when there is no picture, and the title then starts after it and its own margin of 10.
  const inset = (height - pictureSize) / 2;
  return (
    <Touchable
      style={[commonStyles.row, styles.band, { height, paddingLeft: inset }, style]}
      onPress={onPress}
    >
      {picture ? (
        <NetImage source={picture} style={[styles.picture, { width: pictureSize, height: pictureSize }]} />
      ) : null}
      <Text numberOfLines={1} style={[styles.title, titleStyle]}>
        {title}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  band: {
    marginTop: 10,
    marginLeft: pageMargin2,
    marginRight: pageMargin2,
    borderRadius: 4,
    backgroundColor: colors.ground,
  },
  picture: { borderRadius: 3 },
  title: { flex: 1, marginHorizontal: 10, fontSize: 14, color: colors.text },
});
