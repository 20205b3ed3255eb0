import {
  advance,
  hear,
  open,
  press,
  pressAll,
  pressTwice,
  pullToRefresh,
  server,
  settle,
  stack,
  texts,
  toasts,
  type,
} from '@sandbox/testing';
import { addressFault } from './addressRules';

const address = {
  receiver_name: '陈墨',
  phone: '13800010002',
  province: '310000',
  city: '310000',
  place: '巨鹿路',
};

test.each([
  [{ receiver_name: ' ', phone: '' }, '请填写收货人姓名'],
  [{ phone: '1380001000' }, '请填写正确的手机号'],
  [{ province: undefined }, '请选择省份'],
  [{ city: undefined }, '请选择城市'],
  [{ place: ' \n' }, '请填写详细街道地址'],
  [{ phone: 'abcdefghijk' }, undefined],
])('an address with %j is answered by %s', (fields, fault) => {
  expect(addressFault({ ...address, ...fields })).toBe(fault);
});

test('an edit is saved once, and handed to whoever waits for an address', async () => {
  const selected = hear('addressSelected');
  await open('MarketAddresses');
  await press('编辑地址', 1);
  await type('详细地址', '长乐路1号');
  await pressTwice('保存并使用');
  expect(server.bodies('PUT /user/address')).toMatchObject([{ _id: 'address-10002-2', place: '长乐路1号' }]);
  expect([selected.mock.calls.length, toasts(), stack()]).toEqual([1, ['修改成功'], ['MarketAddresses']]);
  expect(texts()).toContain('上海市长乐路1号');
});

test('a pasted number is saved whole, and no further digit goes into it', async () => {
  await open('MarketEditAddress', { params: { address } });
  await type('手机号码', '138 0013 8000');
  await type('手机号码', '138900138000');
  await press('保存并使用');
  expect(server.bodies('POST /user/address')).toMatchObject([{ phone: '13800138000' }]);
});

test('a new address that is saved after its page was left is used all the same', async () => {
  const selected = hear('addressSelected');
  await open('MarketEditAddress', { params: { address } });
  const release = server.hold('POST /user/address');
  await pressAll('保存并使用', '返回');
  await advance(1000);
  release();
  await settle();
  expect(selected.mock.calls).toMatchObject([[address]]);
});

test('a tap makes the default, or in pick mode only picks, once', async () => {
  const selected = hear('addressSelected');
  await open('MarketAddresses');
  await press(/巨鹿路/);
  expect(texts().indexOf('默认')).toBeGreaterThan(texts().findIndex((text) => text.includes('文三路')));

  await open('MarketAddresses', { params: { toSelect: true } });
  await pressTwice(/文三路/, -1);
  expect([selected.mock.calls.length, stack()]).toEqual([1, ['MarketAddresses']]);
  expect(server.requests('POST /user/address/default')).toHaveLength(1);
});

test('a delete goes out once and takes its own row, although the list has changed', async () => {
  await open('MarketAddresses');
  const release = server.hold('DELETE /user/address');
  await pressTwice('删除');
  await pullToRefresh();
  release();
  await settle();
  expect(server.requests('DELETE /user/address')).toHaveLength(1);
  expect(texts().filter((text) => text.includes('路'))).toEqual(['上海市静安区巨鹿路758号2号楼']);
});
