import { use, useState, type ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { NetImage, Touchable } from '@/components/uiKit';
import { DownloadsPaused } from './feedRow';

interface Props {
  url: string;
  index: number;
  width: number;
  height: number;
  onPress: () => unknown;
  style?: StyleProp<ViewStyle>;
  /** Lies over the picture. */
  children?: ReactNode;
}

export function PictureTile({ url, index, width, height, onPress, style, children }: Props) {
  const [loadedUrl, setLoadedUrl] = useState<string>();
  // Taking the picture view away is what cancels its download.
  const isWithheld = use(DownloadsPaused) && loadedUrl !== url;
  return (
    <Touchable
      accessibilityLabel={`查看第${index + 1}张图片`}
      activeOpacity={0.85}
      style={[styles.tile, { width, height }, style]}
      onPress={onPress}
    >
      {isWithheld ? null : (
        <NetImage source={url} style={{ width, height }} onLoad={() => setLoadedUrl(url)} />
      )}
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: { overflow: 'hidden' },
});
