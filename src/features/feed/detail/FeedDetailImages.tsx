import type { StyleProp, ViewStyle } from 'react-native';
import { pageMargin2 } from '@/components/styles';
import { FeedImagesGrid } from '../components/FeedImagesGrid';
import { GridPics } from '../components/GridPics';

interface Props {
  images: string[];
  _id: string;
  style?: StyleProp<ViewStyle>;
}

const MOST_IN_MOSAIC = 4;
/** Tells the picture browser which ads it may show. */
const AD_FROM_DETAIL = 5;

/** All pictures of a post: a few as the cards' mosaic, more as squares. */
export function FeedDetailImages(props: Props) {
  if (props.images.length === 0) return null;
  if (props.images.length <= MOST_IN_MOSAIC) return <FeedImagesGrid {...props} adTypeFrom={AD_FROM_DETAIL} />;
  return <GridPics {...props} adTypeFrom={AD_FROM_DETAIL} margin={pageMargin2} imgRadius={3} />;
}
