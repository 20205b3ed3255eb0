import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { findImageSize } from '@/app/api/imageInfo';
import { windowWidth } from '@/components/metrics';
import { pageMargin2 } from '@/components/styles';
import { NetImage, Text } from '@/components/uiKit';
import { isIOS } from '@/platform/os';
import type { DescriptionItem } from '../types';

interface Props {
  items?: DescriptionItem[];
  /** Put before each paragraph. */
  indent?: string;
  /** The width of the picture at this position; the window's by default. */
  widthAt?: (position: number) => number;
}

/** Square until the CDN has told its proportions. */
function DescriptionImage({ url, width }: { url: string; width: number }) {
  const [measured, setMeasured] = useState<{ height?: number }>();
  useEffect(() => {
    void findImageSize(url).then((size) =>
      setMeasured({ height: size && (size.height * width) / size.width }),
    );
  }, [url, width]);

  // iOS asks for a copy of the right size, so it waits to know it.
  return (
    <NetImage
      source={isIOS && !measured ? undefined : url}
      cut={isIOS && !!measured?.height}
      resizeMode="contain"
      accessibilityLabel="商品详情图"
      style={[styles.picture, { width, height: measured?.height ?? width }]}
    />
  );
}

export function ProductDescription({ items = [], indent = '', widthAt }: Props) {
  return (
    <View>
      {items.map(({ key, value }, position) => {
        if (!value) return null;
        if (key === 'pic')
          return <DescriptionImage key={position} url={value} width={widthAt?.(position) ?? windowWidth} />;
        return key === 'text' ? (
          <Text key={position} style={styles.paragraph}>
            {indent + value}
          </Text>
        ) : null;
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center' },
  paragraph: { padding: pageMargin2, fontSize: 14, lineHeight: 23 },
});
