import { getOwnerInfo } from '@/app/store/store';
import { screen } from '@testing-library/react-native/pure';
import { times } from '@sandbox/seed/lists';
import {
  host,
  hostCalls,
  lastPush,
  open,
  press,
  pressAll,
  pullToRefresh,
  pushes,
  reachEnd,
  scrollTo,
  server,
  settle,
  stack,
  texts,
  toasts,
  type,
} from '@sandbox/testing';

const PUBLISH = 'PUT /new/feeds';
const LIST = 'GET /new/tattoo/consultation/list';

/** Fills the form, trying to publish before each field and after the last. */
async function fillAndPublish() {
  await press('已满18岁');
  await press('发布');
  await press('意向时间');
  await press('想在本年内纹好');
  for (const [field, text] of [
    ['想纹什么', '玉兰'],
    ['纹身部位', ' '],
    ['微信号码', 'man_01'],
  ] as const) {
    await press('发布');
    await type(field, text);
  }
  await press('发布');
}

describe('PublishQuestion', () => {
  it('turns a minor away without a request', async () => {
    await open('PublishQuestion');
    await press('未满18岁');
    await press('我知道了');
    expect(stack()).toEqual([]);
    expect(server.sent).toEqual([]);
  });

  it('asks for each missing field, and tells of the success even when the recommendations fail', async () => {
    server.fail('GET /new/questions/tattooers/recommend');
    await open('PublishQuestion', { userInfo: { city: 330100 } });
    await fillAndPublish();
    expect(toasts()).toEqual([
      '请填写意向时间',
      '请填写想纹的图案类型或者其他要求',
      '请填写纹身部位',
      '请填写微信',
    ]);
    expect(server.bodies(PUBLISH)).toEqual([
      {
        type: '5',
        region: '330100',
        content: '想纹：玉兰\n部位： \n时间：想在本年内纹好',
        wxnum: 'man_01',
        image_urls: '',
        intentionalTime: '想在本年内纹好',
        tattoo: '玉兰',
        position: ' ',
      },
    ]);
    expect(texts()).toContain('发布成功');
    expect(getOwnerInfo().isPublicConsultation).toBe(true);
    await press('知道了');
    expect(stack()).toEqual([]);
  });

  it('takes the city from the host on Android, and keeps it when nothing is chosen', async () => {
    await open('PublishQuestion', { platform: 'android' });
    for (const answer of ['{"cityCode":510100}', '']) {
      host.answer('SelectCity.selectProvinceAndCity', answer);
      await press('所在城市');
      expect(texts()).toContain('成都市');
    }
  });

  it('starts the wheels on the first city for a user without one', async () => {
    await open('PublishQuestion', { platform: 'ios', userInfo: { province: 0, city: 0 } });
    await press('所在城市');
    await press('确定');
    expect(texts()).toContain('北京市');
    expect(hostCalls('SelectCity.selectProvinceAndCity')).toEqual([]);
  });
});

describe('QuestionRecommend', () => {
  it.each([
    ['fan', ['PublishQuestion']],
    ['tattooist', []],
    ['tourist', ['TouristLogin']],
  ] as const)('leads a %s to %j', async (user, names) => {
    await open('QuestionRecommend', { user });
    await press('立即咨询');
    expect(pushes().map(({ name }) => name)).toEqual(names);
  });

  it.each([
    [false, 300, 1],
    [false, 301, 2],
    [true, 1, 2],
  ])(
    '(has published: %s) shows its heading at offset %d %d times',
    async (isPublicConsultation, offset, count) => {
      await open('QuestionRecommend', { userInfo: { isPublicConsultation } });
      await scrollTo(offset);
      expect(screen.getAllByText('最新发布')).toHaveLength(count);
    },
  );
});

describe('the lists of tattooists', () => {
  it('marks an opened consultation as read, whatever the server answers', async () => {
    server.reply(LIST, [{ _id: 'q', noticeId: 'n', read: 1, image_urls: times(5, String) }]);
    server.fail('PUT /new/notices/read');
    await open('QuestionList');
    host.followNavigation = false;
    expect(screen.getAllByTestId('reference-picture')).toHaveLength(3);
    await press('新咨询');
    expect(screen.queryByLabelText('新咨询')).toBeNull();
    expect(server.requests('PUT /new/notices/read')[0]?.body).toEqual({ _id: 'n' });
    expect(lastPush()).toMatchObject({ name: 'QuestionDetail', params: { _id: 'q' } });
    expect(toasts()).toEqual([]);
  });

  it('marks it in the inbox beneath too, even while that reloads', async () => {
    const inbox = 'GET /new/notices/list';
    for (const path of [LIST, inbox]) server.reply(path, [{ _id: 'q', noticeId: 'n', read: 1 }]);
    await open('QuestionsWrapper', { user: 'tattooist' });
    const release = server.hold(inbox);
    await pullToRefresh();
    await pressAll('全国咨询', '新咨询', '返回', '返回');
    release();
    await settle();
    expect([stack(), screen.queryAllByLabelText('新咨询').length]).toEqual([['QuestionsWrapper'], 0]);
  });

  it.each([
    ['SameCityQuestions', LIST, 30, { index: '30', province: '330000' }],
    ['QuestionsWrapper', 'GET /new/notices/list', 20, { type: '3', time: '2024-03-01 10:00:19' }],
  ] as const)('pages %s', async (route, path, count, query) => {
    server.reply(
      path,
      times(count, (n) => ({ _id: `q${n}`, created: `2024-03-01 10:00:${n}` })),
    );
    await open(route, { userInfo: { province: 330000 } });
    await reachEnd();
    expect(server.requests(path)[1]?.query).toMatchObject(query);
  });

  it('invites a tattooist without a signed shop to sign', async () => {
    server.fail('GET /new/feed/statistics/count');
    await open('QuestionsWrapper', { userInfo: { company_sign: 0 } });
    host.followNavigation = false;
    expect(texts()).toContain('条咨询');
    await press('同省咨询');
    await press('去签约');
    expect(pushes().map(({ name }) => name)).toEqual(['Sign']);
    expect(texts()).not.toContain('友情提示');
  });
});
