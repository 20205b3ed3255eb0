import { Component, type ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { NetImage, Touchable } from '@/components/uiKit';
import { DownloadsPaused } from './feedRow';

interface PictureProps {
  url: string;
  width: number;
  height: number;
}

interface Props extends PictureProps {
  index: number;
  onPress: () => unknown;
  style?: StyleProp<ViewStyle>;
  /** Lies over the picture. */
  children?: ReactNode;
}

class Picture extends Component<PictureProps> {
  static override contextType = DownloadsPaused;

  // Not state: only the draw that a pause brings asks for it.
  private loadedUrl?: string;

  override render() {
    const { url, width, height } = this.props;
    // Taking the picture view away is what cancels its download.
    if (this.context && this.loadedUrl !== url) return null;
    return <NetImage source={url} style={{ width, height }} onLoad={() => (this.loadedUrl = url)} />;
  }
}

export function PictureTile({ url, index, width, height, onPress, style, children }: Props) {
  return (
    <Touchable
      accessibilityLabel={`查看第${index + 1}张图片`}
      activeOpacity={0.85}
      style={[styles.tile, { width, height }, style]}
      onPress={onPress}
    >
      <Picture url={url} width={width} height={height} />
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: { overflow: 'hidden' },
});
