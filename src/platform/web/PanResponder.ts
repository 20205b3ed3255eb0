import type { PanResponderCallbacks } from 'react-native';
import PanResponder from 'react-native-web/dist/exports/PanResponder';
import { watchDrags } from './drags';

/**
 * The tab view's browser pager asks for a swipe in both phases, so of two nested ones the outer would always win.
 * Native pagers let the inner one go first, and keep a swipe that they have begun.
 */
function innermostFirst(config: PanResponderCallbacks): PanResponderCallbacks {
  const { onMoveShouldSetPanResponderCapture: capture, ...rest } = config;
  if (!capture || capture !== config.onMoveShouldSetPanResponder) return config;
  return { ...rest, onPanResponderTerminationRequest: () => false };
}

export default {
  create(config: PanResponderCallbacks) {
    watchDrags();
    return PanResponder.create(innermostFirst(config));
  },
};
