import { screen } from '@testing-library/react-native/pure';
import { createRef } from 'react';
import { times } from '@sandbox/seed/lists';
import { hostCalls, lastPush, press, settle, show, texts, toasts } from '@sandbox/testing';
import { JobContactDialog } from './components/JobContactDialog';
import { JobItem } from './components/JobItem';
import { JobManageMenu } from './components/JobManageMenu';
import { maskName } from './maskName';
import { getFanJobListWithAll, getJobListWithAll } from './positions';
import { composeJobWish, composeRecruitment } from './postContent';

test.each([
  [' 青 ', ' 青 '],
  ['阿澈', '阿*'],
  [' 大鹏不展翅', '大***翅'],
  ['猫\u{1F431}猫 ', '猫\u{1F431}猫'],
  ['第1\u20E3名', '第1\u20E3名'],
  ['小雨\u{1F970}', '小*\u{1F970}'],
])('the name %j is masked as %j', (name, masked) => {
  expect(maskName(name)).toBe(masked);
});

test('a post is four closed lines, and a whole province goes by its own code and name', () => {
  const offer = { position: '客服', pay: '八千' };
  const places = [
    { provinceCode: 510000, provinceName: '四川省', cityCode: '0', cityName: '全部' },
    { provinceCode: 330000, provinceName: '浙江省', cityCode: 330100, cityName: '杭州市' },
  ];
  expect(composeJobWish({ ...offer, places, experience: '两年' })).toEqual({
    cityList: [510000, 330100],
    content: '应聘职位：客服\n工作经验：两年\n期望待遇：八千\n意向城市：四川省、杭州市\n',
  });
  expect(composeRecruitment({ ...offer, city: 330100, requirements: '耐心' }).content).toBe(
    '所在城市：杭州市\n招聘职位：客服\n职位要求：耐心\n薪资待遇：八千\n',
  );
});

test('only tattooists may filter by the resident position', () => {
  expect(getJobListWithAll().filter((label) => !getFanJobListWithAll().includes(label))).toEqual([
    '驻店纹身师',
  ]);
});

test.each([
  [6, 'tourist', ['陈*', '求职中', '薪资   八千', '+2'], 'TouristLogin'],
  [7, 'fan', ['陈墨', '墨斋', '待遇   八千', '+1'], 'JobDetail'],
] as const)('a post of type %i, seen by a %s', async (type, user, shown, route) => {
  const userInfo = { nickname: '陈墨', company: { name: '墨斋' } };
  const post = { _id: 'j', type, userInfo, employmentSalary: '八千', image_urls: times(5, String) };
  await show(<JobItem data={post} />, { user });
  for (const text of shown) expect(screen.getByText(text)).toBeTruthy();
  expect(userInfo.company.name).toBe('墨斋');
  await press('第1张图片');
  expect(lastPush()?.name).toBe(route);
});

test('the contact sheet refuses a missing id, confirms calls on Android and chats by id', async () => {
  const sheet = createRef<JobContactDialog>();
  await show(<JobContactDialog ref={sheet} />, { platform: 'android' });
  sheet.current?.setData('', '139', 7);
  for (const steps of [['复制', '拨打', '呼叫'], ['私聊']]) {
    sheet.current?.toggle();
    await settle();
    for (const text of steps) await press(text);
  }
  expect(toasts()).toEqual(['对方未留下微信']);
  expect(hostCalls('NativeUtils.callWithPhoneNumber')).toEqual([['139']]);
  expect(lastPush()).toEqual({ name: 'Chat', params: { userId: '7' } });
});

test('a row of the manage menu closes it and runs its action', async () => {
  const menu = createRef<JobManageMenu>();
  const refresh = jest.fn();
  await show(<JobManageMenu ref={menu} refresh={refresh} />);
  menu.current?.toggle();
  await settle();
  await press('刷新');
  expect(refresh).toHaveBeenCalledTimes(1);
  expect(texts()).toEqual([]);
});
