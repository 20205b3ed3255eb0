/*
 * Drives both wizards through a simulated host and server: a test opens a screen, presses controls
 * by their labels, and then inspects the saved body, the toasts and the calls to the host.
 * `AdditionalInfo` is tried as a registration and as an edit of one page, `AddInfo` with a list of
 * pages named by the host. A new listener for `userInfoChange` is set before each test, so its
 * call count belongs to that test alone.
 */
import { hostModule } from '@/app/host/hostModule';
import type { UserInfo } from '@/app/records/user';
import { storage } from '@/app/storage/storage';
import { getOwnerInfo } from '@/app/store/store';
import {
  advance,
  fire,
  hear,
  host,
  hostCalls,
  open,
  press,
  pressAll,
  screen,
  server,
  settle,
  stack,
  texts,
  toasts,
  type,
} from '@sandbox/testing';
import { storeElements } from './catalogues';
import { Step } from './steps';

const SAVE = 'POST /new/users/info';

const edit = (step: number, user: UserInfo) => open('AdditionalInfo', { params: { step, edit: true, user } });
/**
 * The newest save counts; without any the result is undefined.
 */
const saved = () => server.requests(SAVE).at(-1)?.body;

let onChange: jest.Mock;
beforeEach(() => {
  onChange = hear('userInfoChange');
});

describe('AdditionalInfo', () => {
  test('a registration walks the pages of its identity and hands the host the saved values', async () => {
    const info = { countryCode: 86, phoneNum: '13900005678', captcha: '123456' };
    await open('AdditionalInfo', { user: 'tourist', params: { info } });
    await press('返回');
    expect(texts()).toContain('注册还未完成哦，确定退出？');
    // Cancelling the exit dialog leaves the user on the identity page, where the fan's path is
    // then taken.
    await pressAll('取消', '爱好者', '下一步');
    // Once the identity is confirmed, the next page offers no way back to it.
    expect(screen.queryByLabelText('返回')).toBeNull();
    // The second 下一步 meets the empty nickname page, which answers with a toast and stays.
    await pressAll('女', '下一步', '下一步');
    expect(toasts()).toEqual(['选择身份成功！', '请填写昵称']);
    await type('请填写您的昵称', 'xiao\u2006man');
    // After the city comes the tattoo question, which is the fan's own page. Going back from the
    // circles and forward again must keep its answer; then circles, introduction and avatar are
    // skipped.
    await pressAll(
      '下一步',
      '选择当前定位',
      '下一步',
      '没纹身',
      '下一步',
      '返回',
      '下一步',
      '跳过',
      '跳过',
      '跳过',
    );

    expect(saved()).toMatchObject({
      nickname: 'xiaoman',
      gender: '0',
      haveTattoo: '0',
      avatar: '',
      topicIds: '[]',
    });
    expect(getOwnerInfo()).toMatchObject({ nickname: 'xiaoman', gender: 0, city: '330100' });
    // The circles belong to the request only and must not leak into the stored user record.
    expect(getOwnerInfo()).not.toHaveProperty('topicIds');
    expect(hostCalls('navigator.reset')).toEqual([['MainFans']]);
  });

  test('an edit takes three styles at most, drops one without a chip, and leaves the other fields unanswered', async () => {
    // 自创 is not in the catalogue, so two styles remain. 几何 becomes the third and 暗黑 is refused.
    // The nickname and gender given here are not sent back, because `formFor` fills in only the
    // page that opens.
    await edit(Step.styles, { nickname: '阿澈', gender: 1, tattooStyle: '水墨#自创#图腾' });
    await pressAll('几何', '暗黑', '保存');
    expect(toasts()).toEqual(['最多可选3个标签', '保存成功']);
    expect(saved()).toMatchObject({
      tattooStyle: '水墨#图腾#几何',
      nickname: '',
      gender: '-1',
      topicIds: '[]',
    });
    expect(hostCalls('navigator.getBack')).toHaveLength(1);
    expect(onChange).toHaveBeenCalledTimes(1);
  });

  test("the user's own elements and those added join the stored list", async () => {
    await storage.save({ key: 'ELEMENTLISTLOCAL', data: { value: '一#二#三#四' } });
    await edit(Step.elements, { tattooElement: '锦鲤#龙' });
    // Six characters are one more than an element may have.
    await type('在此手动添加', '六个字的元素');
    await press('添加');
    expect(toasts()).toEqual(['元素字符数量有误']);
    await type('在此手动添加', 's\u2006kull');
    // Adding only creates the chip, so "skull" has to be pressed as well before it is saved.
    await pressAll('添加', 'skull', '保存');
    expect(saved()).toMatchObject({ tattooElement: '锦鲤#龙#skull' });
    await advance(200);
    // The pattern fixes the end of the list: 锦鲤 and skull are appended after 书法毛笔字, and 龙 is not.
    expect(await storage.find('ELEMENTLISTLOCAL')).toEqual({
      value: expect.stringMatching(/^鱼#.*#书法毛笔字#锦鲤#skull$/),
    });
  });

  test('a second tap saves nothing more, and an answer after leaving closes no other screen', async () => {
    await edit(Step.haveTattoo, { haveTattoo: 0 });
    // Holding the answer back lets the second tap and the departure happen while the first save is
    // pending.
    const release = server.hold(SAVE);
    await pressAll('完成', '完成', '返回');
    release();
    await settle();
    // The array must match in length too, so this also proves that there was a single request.
    expect(server.requests(SAVE)).toMatchObject([{ body: { haveTattoo: '0' } }]);
    // The one call comes from the user's own 返回; the late answer adds none, yet the change is
    // still announced.
    expect(hostCalls('navigator.getBack')).toHaveLength(1);
    expect(onChange).toHaveBeenCalledTimes(1);
  });

  test('an edit closes although the host has not taken the new record yet', async () => {
    await edit(Step.nickname, { nickname: '小满' });
    // This promise never settles, so a screen that waited for the host would stay open.
    jest.spyOn(hostModule('state'), 'update').mockReturnValue(new Promise(() => {}));
    await press('保存');
    await advance(200);
    expect(stack()).toEqual([]);
  });

  test('a list that has not loaded yet does not replace the stored one', async () => {
    const stored = { value: '一#二#三#四#五' };
    await storage.save({ key: 'ELEMENTLISTLOCAL', data: stored });
    storeElements([]);
    await settle();
    await advance(200);
    expect(await storage.find('ELEMENTLISTLOCAL')).toEqual(stored);
  });

  test('a cancelled pick keeps the avatar, a refused upload saves nothing, and a key never says "undefined"', async () => {
    await edit(Step.avatar, { avatar: 'https://a.example/old' });
    host.answer('SelectImages.selectAndCrop', '');
    // A failed save keeps the page open for the second half of the test, and its empty message
    // accounts for the lack of toasts.
    server.fail(SAVE, { msg: '' });
    await pressAll('点击选择头像', '保存');
    expect(saved()).toMatchObject({ avatar: 'https://a.example/old' });
    expect(toasts()).toEqual([]);

    // A newly picked picture has to be uploaded before the save, unlike the old address above.
    await fire('imagePicker', [{ uri: 'http://127.0.0.1/cdn/sample-1' }]);
    server.fail('POST /upload', { status: 401 });
    await press('保存');
    expect(server.requests('POST /upload')[0]?.body.key).toMatch(/^\d+$/);
    expect(toasts()).toEqual(['上传失败，请重试或者查看网络！']);
    // The count is still that of the first half: the failed upload stopped the second save.
    expect(server.requests(SAVE)).toHaveLength(1);
    expect(screen.queryByTestId('loading')).toBeNull();
  });
});

describe('AddInfo', () => {
  // The steps travel as JSON text, and a notice has to be confirmed before the pages can be used.
  async function start(steps: unknown[]) {
    await open('AddInfo', { params: { steps: JSON.stringify(steps) } });
    await press('我知道了');
  }

  test('circles and the introduction are sent when they were asked for', async () => {
    const topicList = ['甲', '乙', '丙', '丁', '戊', '己'].map((title, index) => ({
      topicId: `30${index + 1}`,
      title,
    }));
    // The second group has no `topicList`, which the page must survive.
    server.reply('GET /new/topic/topicClassify/topic/getList', [
      { name: '风格', topicList },
      { name: '空的' },
    ]);
    await start([5, 6]);
    // The first 下一步 comes with two circles, below the minimum of three, so the page stays. 丙, 丁
    // and 戊 make five, and 己 is refused.
    await pressAll('乙', '甲', '下一步', '丙', '丁', '戊', '己', '下一步');
    expect(toasts()).toEqual(['最多可以选5个兴趣圈']);
    await type('请简单介绍下自己', '你好');
    await press('下一步');
    expect(saved()).toMatchObject({ faith: '你好', topicIds: '["302","301","303","304","305"]' });
  });

  test('otherwise only the eight fields go, and unknown pages are left out', async () => {
    // The host's table has no entry for 0 or "age", although 0 is a page number in `Step`. One
    // page remains, so its button already reads 完成.
    await start(['haveTattoo', 0, 'age']);
    await pressAll('有纹身', '完成');
    const unanswered = {
      nickname: '',
      avatar: '',
      gender: '-1',
      wxNum: '',
      province: '',
      city: '',
      area: '',
    };
    // `toEqual` is deliberate here: an extra field such as `topicIds` would fail the test.
    expect(saved()).toEqual({ ...unanswered, haveTattoo: '1' });
    expect(hostCalls('navigator.getBackTime')[0]?.[0]).toBe(-1);
    expect(onChange).toHaveBeenCalledTimes(1);
  });

  test('without any page it does not trap the user', async () => {
    await start(['age']);
    expect(hostCalls('navigator.getBackTime')).toHaveLength(1);
  });
});
