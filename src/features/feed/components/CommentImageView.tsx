/*
 * Shows one picture of a comment as a small rounded square, unless the caller styles it.
 */
import { StyleSheet, type ImageStyle, type StyleProp } from 'react-native';
import { NetImage } from '@/components/uiKit';

interface Props {
  imageUrl: string;
  /** Replaces the default size and margin. */
  imageContainerStyle?: StyleProp<ImageStyle>;
}

/**
 * A caller's style must bring its own width and height, and loses the rounded corners too.
 */
export function CommentImageView({ imageUrl, imageContainerStyle = styles.picture }: Props) {
  return <NetImage source={imageUrl} style={imageContainerStyle} />;
}

const styles = StyleSheet.create({
  picture: { width: 100, height: 100, marginRight: 5, borderRadius: 2 },
});
