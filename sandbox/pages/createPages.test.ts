/*
 * Asks a fresh server for pages in memory, without opening a port, and looks for the expected text
 * in the HTML.
 */
import {
  APPROVE_PROTOCOL,
  GENERALIZEINTRODUCE,
  MATION_GATHERING_PROTOCOL,
  RECRUIT_PROTOCOL,
  REGISTER_PROTOCOL,
  SECRET_POLICY,
  SHOPAPPROVEPROTOCOL,
  THIRD_SHARE_PROTOCOL,
} from '@/app/links';

import { createPages } from './createPages';

const pageAt = async (address: string) => (await createPages().request(address)).text();

// Most addresses come from the app's own constants, so a changed link that no longer reaches its
// page fails here. The id `constructor` must lead to the general page, not to an inherited
// property.
it.each([
  [REGISTER_PROTOCOL, '用户服务协议'],
  [SECRET_POLICY, '隐私政策'],
  [RECRUIT_PROTOCOL, '招聘服务协议'],
  [MATION_GATHERING_PROTOCOL, '个人信息收集清单'],
  [THIRD_SHARE_PROTOCOL, '第三方信息共享清单'],
  [SHOPAPPROVEPROTOCOL, '店铺认证协议'],
  [APPROVE_PROTOCOL, '实名认证协议'],
  [GENERALIZEINTRODUCE, '让更多人看到你的作品'],
  ['/article/1', '第一次纹身前，先读这一篇'],
  ['/help/2', '如何发布作品？'],
  ['/agreement/constructor', '遇见你的下一个纹身'],
])('serves %s', async (address, title) => {
  // The closing tag ties the match to the visible heading; the same title also stands in the
  // `title` element.
  expect(await pageAt(address)).toContain(`${title}</h1>`);
});

it('escapes the address that the general page shows', async () => {
  expect(await pageAt('/share/%3Cscript%3E')).toContain('/share/&lt;script&gt;');
});
