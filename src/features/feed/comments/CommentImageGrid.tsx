import { memo } from 'react';
import { StyleSheet, View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';
import { showImageViewer } from '@/app/host/ImagePreview';
import { Grid, Touchable } from '@/components/uiKit';
import { CommentImageView } from '../components/CommentImageView';

interface Props {
  images?: string[];
  containerStyle?: StyleProp<ViewStyle>;
  /** A tile's size and corners. */
  imageContainer: ImageStyle & { width: number };
  imageMargin?: number;
  column?: number;
}

export const CommentImageGrid = memo(function CommentImageGrid(props: Props) {
  const { images, containerStyle, imageContainer, imageMargin = 5, column = 3 } = props;
  if (!images?.length) return null;
  const maxWidth = column * (imageContainer.width + imageMargin) - imageMargin;
  return (
    <View style={containerStyle}>
      <Grid style={{ maxWidth, columnGap: imageMargin }}>
        {images.map((url, index) => (
          <Touchable
            key={index}
            accessibilityLabel={`评论图片${index + 1}`}
            style={{ marginTop: imageMargin }}
            onPress={() => showImageViewer({ imageUrls: images, index })}
          >
            <CommentImageView imageUrl={url} imageContainerStyle={[styles.tile, imageContainer]} />
          </Touchable>
        ))}
      </Grid>
    </View>
  );
});

const styles = StyleSheet.create({
  tile: { borderRadius: 4 },
});
