/*
 * Runs the guide store against AsyncStorage and checks when answers get written, at which page a
 * reopened guide starts and how two users are kept apart. The store is one shared instance, so its
 * user is cleared before each test. The first test expects storage without a single key, so
 * nothing may be written ahead of it.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import type { GuideInfo } from './guideInfo';
import { guideStore } from './guideStore';

const FAN = 0;
const TATTOOIST = 30;

/**
 * Keeps the order the store needs: the user comes first because the storage key is built from its
 * id, then the sector is written, then the record is read back and the page worked out.
 */
async function reopen(userId: string, sector: number) {
  guideStore.userInfo = { userId };
  await guideStore.initDataWithSector(sector);
  await guideStore.initData();
}

const stored = async (userId: string) =>
  JSON.parse((await AsyncStorage.getItem(`GUIDEINF${userId}`)) ?? 'null');

beforeEach(() => {
  guideStore.userInfo = {};
});

test('answers reach storage only after the registration, and then all of them', async () => {
  await guideStore.setValue('nicheng', '小满');
  expect(await AsyncStorage.getAllKeys()).toEqual([]);

  guideStore.adopt({ userInfo: { userId: '7' } });
  await guideStore.setValue('sector', FAN);
  expect(await stored('7')).toMatchObject({
    nicheng: '小满',
    sector: FAN,
    xingbie: -1,
    wen1: '',
    isThird: 0,
  });
});

const outside = { isThird: 1, nicheng: '小满', touxiang: { uri: 'https://a.example/1' } } as const;

// Gaps before the latest answer do not hold the guide back: wen4 and duo1 alone give page 6. With
// isThird 1, a name and picture on their own leave it at page 2.
test.each<[number, Partial<GuideInfo>, number]>([
  [FAN, {}, 2],
  [FAN, { wen1: true, wen2: false }, 3],
  [FAN, { wen4: false, duo1: { id: 1 } }, 6],
  [FAN, { duo2: { id: 1 }, huode: [{ id: 2 }] }, 8],
  [FAN, { xingbie: 0 }, 9],
  [FAN, { xingbie: 0, nicheng: '小满' }, 10],
  [FAN, { ...outside, xingbie: 1 }, 9],
  [FAN, outside, 2],
  [TATTOOIST, { nicheng: '小满' }, 3],
  [TATTOOIST, { weixin: 'ab', touxiang: { uri: '/a.jpg' } }, 6],
  [TATTOOIST, outside, 2],
  [TATTOOIST, { ...outside, chengshi: { city: 330100 } }, 4],
  [TATTOOIST, { ...outside, weixin: 'ab' }, 5],
])('sector %i with %j resumes on page %i', async (sector, answers, page) => {
  await AsyncStorage.setItem('GUIDEINF7', JSON.stringify({ isThird: 0, ...answers }));
  await reopen('7', sector);
  expect(guideStore.index).toBe(page);
});

test("a second user gets neither the first user's answers nor their login record", async () => {
  guideStore.adopt({ userInfo: { userId: '7' } });
  await guideStore.setValue('nicheng', '小满');
  await reopen('7', FAN);
  expect(guideStore.saveData.userInfo).toEqual({ userId: '7' });

  await reopen('8', TATTOOIST);
  expect(await stored('8')).toMatchObject({ sector: TATTOOIST, nicheng: '' });
  expect(guideStore.saveData).toEqual({});
  expect(await stored('7')).toMatchObject({ nicheng: '小满' });
});
