/*
 * Tests the class page through the sandbox's fake server and host, and the lesson rules directly
 * as plain functions. The page tests open a class with a chosen detail, press the visible texts,
 * and then look at the pushes, requests and host calls that resulted.
 */
import { getStringAsync } from 'expo-clipboard';
import { StatusBar } from 'react-native';
import {
  emit,
  host,
  hostCalls,
  open,
  press,
  pressAll,
  pressTwice,
  pushes,
  scrollTo,
  server,
  shownTab,
  texts,
} from '@sandbox/testing';
import type { TattooClassDetail } from '../types';
import { lessonGate, lessonLabel } from './lessonRules';

const DETAIL = 'GET /new/tattoo/class/detail';
const WATCHED = 'refreshClassDescriptionScreen';
const courseList = [{ _id: 'c', title: '打雾', indexNum: 3 }];
/**
 * The lesson's indexNum of 3 becomes a chapterIndex of 2, because the player counts from 0.
 */
const lesson = { name: 'CourseDetail', params: { _id: 'c', chapterIndex: 2 } };

/**
 * The detail is spread after the default lesson list, so a test can replace that list too. The
 * reply must be in place before the page opens and loads.
 */
async function openClass(
  detail: TattooClassDetail,
  options?: Parameters<typeof open<'ClassDescription'>>[1],
) {
  server.reply(DETAIL, { courseList, ...detail });
  await open('ClassDescription', options);
  host.followNavigation = false;
}

// The tip is due in every row, so a row without a gate shows that another condition held it back.
// In the third row a class without the vip flag lets a tattooist through even though needVipAccess
// is 1, and in the last one v is not 1.
test.each([
  [{ vip: 0 }, {}, 'login'],
  [{ vip: 1 }, { sector: 1, v: 1 }, 'login'],
  [{ vip: 0, needVipAccess: 1 }, { sector: 30, v: 1 }, undefined],
  [{ vip: 1, needVipAccess: 1 }, { sector: 0, v: 1 }, undefined],
  [{ vip: 1, needVipAccess: 1 }, { sector: 30, v: 1 }, 'lookAhead'],
  [{ vip: 1 }, { sector: 30, v: 1, annual: { annual: 1 } }, 'tip'],
  [{ vip: 1 }, { sector: 30, v: -1 }, undefined],
])('a lesson of %j stops %j at %s', (access, user, gate) => {
  expect(lessonGate(access, user, true)).toBe(gate);
});

// The rows follow the order of precedence: review beats status, and the class's vip flag beats the
// lesson's own free flag.
test.each([
  [{ review: 1, status: 1 }, 1, '上次学习'],
  [{ status: 1 }, 1, '重  播'],
  [{ free: 1 }, 1, '超前点播'],
  [{ free: 1 }, 0, '免费学习'],
  [{}, 0, undefined],
])('%j in a class with vip %i reads %s', (flags, vip, text) => {
  expect(lessonLabel({ _id: 'c', ...flags }, vip)?.text).toBe(text);
});

// The first event comes before any lesson was opened and must not load anything. Of the two later
// events only the first reloads, which makes two requests together with the opening one.
test('a first study starts at the introduction, and only an opened lesson makes the page reload, once', async () => {
  await openClass({});
  await emit(WATCHED);
  await press('开始学习');
  expect([shownTab(), pushes()]).toEqual(['课程目录', []]);
  expect(texts()).not.toContain('开始学习');

  await press('打雾');
  expect(pushes()).toMatchObject([lesson]);
  server.reply(DETAIL, { courseList, isFirstStudy: 0 });
  await emit(WATCHED);
  await emit(WATCHED);
  expect(server.requests(DETAIL)).toHaveLength(2);
  await press('课程介绍');
  expect(texts()).not.toContain('开始学习');
});

// The double press must give one push, since confirming clears the due tip at once. When the page
// is opened again the stored mark is found, and the same lesson opens without the tip.
test('the tip shows once for a user, opens its lesson once, and leaves the page due for a reload', async () => {
  await openClass({ vip: 1, isFirstStudy: 0 });
  await press('打雾');
  expect(pushes()).toEqual([]);
  await pressTwice('确定');
  expect(pushes()).toMatchObject([lesson]);
  await emit(WATCHED);
  expect(server.requests(DETAIL)).toHaveLength(2);

  await open('ClassDescription');
  await press('打雾');
  expect(pushes()).toMatchObject([lesson, lesson]);
});

// The last press finds the dialog closed by the step into Weixin, and must show the explanation
// again instead of the contact details.
test('a tattooist without the right is led to customer service, from the start each time', async () => {
  await openClass({ needVipAccess: 1 }, { app: { setting: { ketangKefuWX: 'ketang01' } } });
  await pressAll('开始学习', '联系客服', '复制', '已复制，打开微信', '开始学习');
  expect([await getStringAsync(), hostCalls('NativeUtils.openWeixin').length]).toEqual(['ketang01', 1]);
  expect(texts()).toContain('关于超前点播');
});

// Of the six offsets only 251, 250 and 300 cross the limit. 250 itself still counts as seeing the
// picture, so the colours go white, transparent, white.
test('Android gets its status bar back when the picture returns', async () => {
  const setColour = jest.spyOn(StatusBar, 'setBackgroundColor').mockImplementation();
  await openClass({}, { platform: 'android' });
  for (const offset of [100, 251, 400, 250, 0, 300]) await scrollTo(offset);
  expect(setColour.mock.calls).toEqual([['#ffffff'], ['transparent'], ['#ffffff']]);
  expect(hostCalls('NativeUtils.transparencyBar')).toHaveLength(1);
});
