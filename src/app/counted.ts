import { UMAnalytics } from './host/UMAnalytics';

/** A tap handler that reports `event` to the host's analytics before it acts. */
export const counted = (event: string, action: () => unknown) => () => {
  UMAnalytics.statisticsEvent(event);
  action();
};
