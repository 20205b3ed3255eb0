import type { Topic } from '@/app/records/topic';
import { linelessBarMetrics } from '@/components/metrics';

/** The status bar and the row with the back arrow. */
export const TOP_BAR_HEIGHT = linelessBarMetrics.newStatusBarHeight + linelessBarMetrics.height;

// The header is as much higher than the top bar as the lists scroll before that bar turns white,
// so the tab bar slides exactly under the white bar's own row of tabs.
export const SUMMARY_HEIGHT = 190;
export const LIP_HEIGHT = 10;
export const RELATED_HEADING_HEIGHT = 50;
export const RELATED_ROW_HEIGHT = 58;

/** The offset from which the top bar is white. */
export const whiteBarOffset = ({ interLocutionList: related }: Topic) =>
  SUMMARY_HEIGHT + LIP_HEIGHT + (related ? RELATED_HEADING_HEIGHT + RELATED_ROW_HEIGHT * related.length : 0);

/** The tab of the latest posts: the last whose `param` is 0, else the first. */
export const postsTabOf = ({ topicTabs }: Topic) =>
  Math.max(0, topicTabs?.findLastIndex(({ param }) => String(param) === '0') ?? 0);
