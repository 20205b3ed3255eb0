/*
 * Checks what the author header writes for different authors and viewers, when it leads to the
 * profile, and how the big grid handles feeds that carry only an id. Each test renders with
 * `show`, then reads the texts on screen or the recorded navigation pushes.
 */
import { lastPush, press, pushes, screen, show, texts } from '@sandbox/testing';
import { BigGridCard } from './BigGridCard';
import { FeedUserHeader } from './FeedUserHeader';

const craftsman = { sector: 30, v: 1, handicraft_v: 1 };

// Each row holds the author, the viewer's state and the complete list of texts in order. The first
// three rows fix precedence: `officialAccount` beats `bao`, `bao` beats `handicraft_g`, and
// `handicraft_s` beats `handicraft_c`. The three plain `craftsman` rows differ only in the viewer,
// which alone switches the badge between '手艺认证' and '实名认证'.
it.each([
  [{ ...craftsman, officialAccount: 1, bao: 1 }, {}, ['官方账号', '无店铺']],
  [{ sector: 30, bao: 1, handicraft_g: 1, company: { name: '墨痕' } }, {}, ['签约保障', '墨痕']],
  [{ sector: 30, v: 0, handicraft_s: 1, handicraft_c: 1 }, {}, ['银牌手艺', '无店铺']],
  [craftsman, { user: 'tattooist' as const }, ['手艺认证', '无店铺']],
  [craftsman, { app: { setting: {} } }, ['实名认证', '无店铺']],
  [craftsman, { app: { setting: { isShowHandicraftV: 1 } } }, ['手艺认证', '无店铺']],
  [{ sector: 30, v: 0 }, {}, ['未认证', '无店铺']],
  [{ sector: 0 }, {}, ['爱好者']],
])('describes the author %j to the viewer %j', async (author, viewer, expected) => {
  await show(<FeedUserHeader userInfo={author} />, viewer);
  expect(texts()).toEqual(expected);
});

it("opens the author's profile only with canPress", async () => {
  const userInfo = { nickname: '阿杰' };
  await show(<FeedUserHeader userInfo={userInfo} />);
  await press('阿杰');
  expect(pushes()).toEqual([]);

  await show(<FeedUserHeader userInfo={userInfo} canPress />);
  await press('阿杰的头像');
  expect(lastPush()).toMatchObject({ name: 'User', params: { userInfo } });
});

it('leaves the tiles of missing shows empty', async () => {
  await show(<BigGridCard feeds={[{ _id: 'a' }, { _id: 'b' }]} />);
  expect(screen.getAllByLabelText('查看纹身秀')).toHaveLength(2);
  // Index 1 picks the second tile, so the pushed id must be 'b'.
  await press('查看纹身秀', 1);
  expect(lastPush()).toMatchObject({ name: 'CycleDetail', params: { data: { _id: 'b' } } });
});
