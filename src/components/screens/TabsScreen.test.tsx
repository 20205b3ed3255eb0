/*
 * Checks on both platforms which scenes a two-tab screen builds, which one it shows after a press,
 * and that its back button reaches the host.
 */
import { hostCalls, press, screen, show, texts } from '@sandbox/testing';
import { Text } from '../widgets/Text';
import type { TabsState } from './TabsFrame';
import { TabsScreen } from './TabsScreen';

const ROUTES = [
  { key: 'orders', title: '订单' },
  { key: 'income', title: '收入' },
];

class Hub extends TabsScreen {
  override getInitState(): TabsState {
    return { index: 0, routes: ROUTES };
  }

  override _getSceneMap() {
    return { orders: () => <Text>订单页</Text>, income: () => <Text>收入页{this.state.index}</Text> };
  }
}

test.each([
  ['ios', 0],
  ['android', 1],
] as const)('on %s, %i unseen scenes are built at the start', async (platform, built) => {
  await show(<Hub />, { platform });
  expect(texts()).toEqual(['订单', '收入', '订单页']);
  // Queries skip hidden elements by default, so a scene that is built but out of view is found
  // only with this option.
  expect(screen.queryAllByText('收入页0', { includeHiddenElements: true })).toHaveLength(built);

  await press('收入');
  // The 1 proves that the scene drawer ran again after the change and read the new state.
  expect(texts()).toEqual(['订单', '收入', '收入页1']);
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('收入');

  await press('返回');
  expect(hostCalls('navigator.getBack')).toHaveLength(1);
});
