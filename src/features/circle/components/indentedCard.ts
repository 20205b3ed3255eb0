import { windowWidth } from '@/components/metrics';
import type { CircleCardStyles } from '@/features/feed/components/CircleFeedCard';

/** Where an author's name starts. */
export const INDENT = 60;
/** From there to the page's right margin. */
export const INDENTED_WIDTH = windowWidth - 75;

const third = Math.trunc(windowWidth - 81) / 3;
const indented = { marginLeft: INDENT };

/** Sets a card's parts under the author's name instead of under the avatar. */
export const indentedCard: CircleCardStyles = {
  contentStyle: { marginLeft: 45 },
  imagesStyle: {
    imageMarginLeft: INDENT,
    feedImgLen1: INDENTED_WIDTH,
    feedImgLen2: Math.trunc(windowWidth - 78) / 2,
    feedImgLen3: third,
    feedImgLen4: Math.trunc(windowWidth - 78 - third),
  },
  cityAndTimeStyle: indented,
  topicStyle: indented,
  atUserStyle: indented,
  interLocutionStyle: indented,
  bottomStyle: { container: { ...indented, justifyContent: 'space-between' }, bottomButton: {} },
};
