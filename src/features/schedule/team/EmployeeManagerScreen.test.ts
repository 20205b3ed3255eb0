import {
  hostCalls,
  open,
  ORIGIN,
  press,
  pressAll,
  pressTwice,
  pushes,
  server,
  settle,
  texts,
} from '@sandbox/testing';

const MEMBER = '/new/users/company/manage/clerk';

const after = (title: string) => texts().slice(texts().indexOf(title) + 1);

test.each([
  [true, 3, ['转让主理人', '设为店经理', '删除店员', '取消']],
  [false, 0, ['转让主理人', '删除店员', '取消']],
  [true, 4, ['从本店删除', '取消']],
])('signed %s: the owner is offered for role %i %j', async (company_sign, companyRole, choices) => {
  const clerkList = [
    { userId: 10003, companyRole: 2 },
    { userId: 7, companyRole },
  ];
  server.reply(`GET ${MEMBER}/list`, { company_sign, clerkList });
  await open('EmployeeManager');
  await press('管理');
  expect(after('修改身份')).toEqual(choices);
});

test('a hand-over goes out once, and leaves the former owner only the way out', async () => {
  await open('EmployeeManager');
  await pressAll('管理', '转让主理人');
  const release = server.hold(`PUT ${MEMBER}`);
  await pressTwice('确定');
  release();
  await settle();
  expect(server.bodies(`PUT ${MEMBER}`)).toMatchObject([{ action: '1', companyId: '2001' }]);
  expect(texts().filter((text) => /^(管理|退出店铺|您是)/.test(text))).toEqual(['退出店铺']);
  await press('白鹭');
  expect(pushes()).toEqual([]);
});

test('any member can share the invitation', async () => {
  await open('EmployeeManager', { user: 'tattooist' });
  await press('邀请纹身师');
  expect(hostCalls('UMSocial.shareWeiXin')[0]).toMatchObject([
    {
      title: '阿澈向你发起邀请',
      desc: '阿澈正在邀请你加入墨斋刺青',
      link_url: `${ORIGIN}/web/invite_tattooer/?_id=2001`,
    },
  ]);
});
