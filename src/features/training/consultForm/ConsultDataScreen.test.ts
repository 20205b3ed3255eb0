import { getOwnerInfo } from '@/app/store/store';
import {
  fire,
  host,
  lastPush,
  launch,
  open,
  press,
  pressAll,
  pressTwice,
  pushes,
  server,
  settle,
  texts,
  toasts,
  type,
} from '@sandbox/testing';

const CREATE = 'PUT /new/cultivation';

async function fillIn() {
  await type('年龄', '0');
  await fire('ConsultDataEdit', { grade: 3, gradeStr: '大学' });
  await pressAll('请选择学习时间', '计划下一年学纹身');
  await type('微信号', 'wx_1');
}

test('a tattooist has a fixed base; the form survives a refusal and goes out once', async () => {
  await open('ConsultData', { user: 'tattooist' });
  await pressAll('发布', '纹身师想进修');
  expect(pushes()).toEqual([]);
  await fillIn();
  const mend = server.fail(CREATE, { msg: '请稍后再试' });
  await press('发布');
  expect(toasts()).toEqual(['请稍后再试']);
  mend();

  host.followNavigation = false;
  const release = server.hold(CREATE);
  await pressTwice('发布');
  release();
  await settle();
  await press('发布');
  expect(server.bodies(CREATE).slice(1)).toEqual([
    {
      type: '18',
      cultivationType: '1',
      age: '0',
      province: '330000',
      city: '330100',
      grade: '3',
      gradeStr: '大学',
      learningTime: '3',
      learningTimeStr: '计划下一年学纹身',
      learningBased: '3',
      learningBasedStr: '纹身师想进修',
      wxNum: 'wx_1',
    },
  ]);
  expect(lastPush()?.name).toBe('ReleaseSuccess');
  expect(getOwnerInfo().isPublicCultivation).toBe(1);
});

test('a user without a phone is sent to bind one, even from an empty form', async () => {
  await launch({ userInfo: { noBindPhone: true } });
  host.answer('UMOneKeyLogin.oneKeyLogin', '1');
  await open('ConsultData');
  await press('发布');
  expect(lastPush()?.name).toBe('BindPhoneInput');
});

test.each([
  ['', '杭州市'],
  ['null', '杭州市'],
  ['{"provinceCode":510000,"cityCode":510100}', '成都市'],
])("Android's city answer '%s' leaves %s", async (answer, city) => {
  await open('ConsultData', { platform: 'android' });
  host.answer('SelectCity.selectProvinceAndCity', answer);
  await press('所在城市');
  expect(texts()).toContain(city);
});
