/*
 * Drives the shop's management screens through a simulated host and server: presses go in by their
 * visible text, and the checks look at requests, toasts, events and the navigation stack. Many
 * cases press a button twice or refuse the first request, because the screens promise to send
 * once, to stay open after a refusal and to leave only when accepted. The helpers that make the
 * server fail or hold an answer return a function that ends that state.
 */
import {
  hear,
  host,
  hostCalls,
  lastPush,
  open,
  press,
  pressAll,
  pressTwice,
  pushes,
  server,
  settle,
  stack,
  texts,
  toasts,
} from '@sandbox/testing';

describe('the editors', () => {
  // One row per editor, with the event its `tell` must fire, so all three are held to the same
  // saving order.
  test.each([
    ['EditCompanyDes', 'PUT /new/company/faith', 'changeMessage'],
    ['EditWx', 'PUT /new/company/wx/service', 'changeMessage'],
    ['EditCompanyPhone', 'POST /V3.0.0/Company/info', 'changeCompanyPhone'],
  ] as const)('%s stays after a refusal, then saves and leaves once', async (route, endpoint, event) => {
    const changed = hear(event);
    await open('CompanyManager');
    await open(route);
    const mend = server.fail(endpoint, { msg: '含有敏感词' });
    await press('保存');
    expect([toasts(), stack()]).toEqual([['含有敏感词'], ['CompanyManager', route]]);

    mend();
    await pressTwice('保存');
    // Two requests in total: the refused one and the first of the double press. A third would mean
    // that the second press got through.
    expect(server.requests(endpoint)).toHaveLength(2);
    expect(changed).toHaveBeenCalledTimes(1);
    expect(stack()).toEqual(['CompanyManager']);
  });

  test('a cancelled pick is no new logo, and a picked one is saved once', async () => {
    await open('CompanyManager', { platform: 'android' });
    await open('UploadLogo');
    // An empty path is how the host reports a cancelled pick. Saving must then complain and send
    // nothing, which the single body expected further down also proves.
    host.answer('SelectImages.selectAndCrop', '');
    await pressAll('点击更换logo', '保存');
    expect(toasts()).toEqual(['没有选择新logo']);

    host.answer('SelectImages.selectAndCrop', '/logo.jpg');
    host.answer('SelectImages.requestQiNiuServer', 'key');
    await press('点击更换logo');
    await pressTwice('保存');
    // The server gets the full CDN address built from the upload key, not the local path or the
    // bare key.
    expect(server.bodies('POST /V3.0.0/Company/info')).toEqual([
      { companyId: '2001', logo: server.world.cdn('key') },
    ]);
    expect(stack()).toEqual(['CompanyManager']);
  });
});

describe('the address', () => {
  const FILE = 'POST /new/company/applyUpdateLocation';

  // The same coordinates in the two shapes that `changeAddress` hands over, a joined string on iOS
  // and an array on Android.
  test.each([
    ['ios', '120.13|30.27'],
    ['android', [120.13, 30.27]],
  ] as const)('on %s it goes to review only when accepted, and once', async (platform, location) => {
    await open('CompanyManager', { platform });
    await press('店铺地址');
    expect(lastPush()).toMatchObject({ name: 'ChangeAddress', params: { location } });

    const mend = server.fail(FILE, { msg: '地址有误' });
    await press('确定');
    expect([toasts(), stack().at(-1)]).toEqual([['地址有误'], 'ChangeAddress']);
    mend();
    await pressTwice('确定');
    // The refused request and one accepted request; the second press of the pair adds none.
    expect(server.bodies(FILE)).toHaveLength(2);
    expect(server.bodies(FILE)[1]).toMatchObject({
      companyId: '2001',
      area: '330106',
      areaName: '西湖区',
      address: '文三路218号2楼',
    });
    expect(stack()).toEqual(['CompanyManager', 'ChangeAddress', 'AddressStatus']);

    // Back on the form, confirming again must lead to the status page without filing the address a
    // second time, so the count stays at two.
    await pressAll('返回', '确定');
    expect([server.bodies(FILE).length, stack().at(-1)]).toEqual([2, 'AddressStatus']);
  });

  test('it is locked while in review, and while only an administrator may change it', async () => {
    await open('CompanyManager', { userInfo: { company_v: -1 } });
    await press('店铺地址');
    expect(lastPush()?.name).toBe('AddressStatus');

    await open('CompanyManager', { userInfo: { company_v: 2 } });
    await press('店铺地址');
    expect(texts()).toContain('管理员微信：quorlin_renzheng');
    // The dialog opens in place of a page, so nothing may have been pushed since this second
    // `open`.
    expect(pushes()).toEqual([]);
  });
});

test('an uncertified shop is sent to the approval, and adds no work on a cancelled pick', async () => {
  // `v: 0` makes the environment row open the approval dialog, and a record without works leaves
  // the add tile on show to be pressed.
  server.reply('GET /new/company/management', { companyId: 5, v: 0 });
  await open('CompanyManager');
  host.answer('SelectImages.select', '');
  await pressAll('添加图片', '店铺环境照', '立即认证');
  // An upload would begin by asking for a token, so no such request shows that the cancelled pick
  // stopped early.
  expect(server.requests('GET /new/qiniu/upload/token')).toEqual([]);
  expect(lastPush()?.name).toBe('ShopApprove');
});

describe('the team', () => {
  test('the shop is handed over once, and its former owner can then only leave', async () => {
    const CHANGE = 'PUT /new/users/company/manage/clerk';
    const reloaded = hear('MineReload');
    await open('ManageTeam', { platform: 'android' });
    await pressAll('管理', '转让主理人');
    // Holding the answer keeps the first request under way while the second press lands, which is
    // the moment a double handover could happen.
    const answer = server.hold(CHANGE);
    await pressTwice('确定');
    answer();
    await settle();
    expect(server.bodies(CHANGE)).toEqual([{ userId: '10002', action: '1', companyId: '2001' }]);
    expect(reloaded).toHaveBeenCalledTimes(1);
    expect(texts()).toContain('退出店铺');
    expect(texts()).not.toContain('管理');
  });

  test('an invitation names the member and the shop', async () => {
    await open('ManageTeam');
    await press('邀请成员');
    expect(hostCalls('UMSocial.shareWeiXin')).toMatchObject([
      [
        {
          desc: '陈墨正在邀请你加入墨斋刺青',
          link_url: expect.stringMatching(/\/invite_tattooer\/\?_id=2001$/),
        },
      ],
    ]);
  });

  test('a contact is chosen once', async () => {
    await open('CompanyManager');
    await press('店铺私信联系人');
    // The double press must reach the host once and close one screen only, leaving the management
    // screen on the stack.
    await pressTwice('白鹭');
    expect(hostCalls('ReVoravaduz.choicePerson')).toEqual([['店经理：白鹭']]);
    expect(stack()).toEqual(['CompanyManager']);
  });
});
