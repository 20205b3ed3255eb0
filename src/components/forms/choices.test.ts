/*
 * Checks that an event reaches one page of a stack and leaves the pages beneath alone. Each test
 * opens several pages, fires an event, goes back, and looks at what the uncovered page shows or
 * does.
 */
import { ids } from '@sandbox/seed/ids';
import { advance, fire, host, open, press, pushes, screen, texts } from '@sandbox/testing';

const pictures = () => screen.queryAllByTestId('picked-picture').length;

async function goBack() {
  await press(/^(返回|取消)$/);
  await advance(1000);
}

describe('pictures that the host delivers go to the picker pressed last', () => {
  const PHOTO = ['/photo.jpg'];

  test.each<[string, Parameters<typeof open>[0], string]>([
    ['an ID photo', 'NameApprove', '上传身份证人像面'],
    ["a shop's licence", 'CompanyApprove', '添加图片'],
    ['a picture for the chat, which hears no event,', 'Chat', '发送图片'],
  ])('%s stays out of the form beneath', async (_name, route, picker) => {
    await open('PublishSecondHand');
    await open(route);
    // Counted before the pick, so the check below measures only what the event adds.
    const held = pictures();
    // The pick itself answers with an empty text; the picture comes with the event fired below.
    host.answer('SelectImages.select', '');
    await press(picker);
    await fire('imagePicker', PHOTO);
    expect(pictures()).toBe(held + (route === 'CompanyApprove' ? 1 : 0));
    await goBack();
    expect(pictures()).toBe(0);

    // The form beneath took nothing while it was covered, yet still listens once it is on top.
    await fire('imagePicker', PHOTO);
    expect(pictures()).toBe(1);
  });
});

describe('a choice lands in the topmost form alone', () => {
  test.each<[Parameters<typeof open>[0], string, unknown, string]>([
    ['PublishTopic', 'topicSelected', { _id: 't', originalTitle: '老传统' }, '老传统'],
    ['PublishTopic', 'atUser', [{ userId: '1', nickname: '阿澈' }], '阿澈'],
    ['Admission', 'AdmissionEdit', { teacherId: '1', teacherStr: '阿澈' }, '阿澈'],
    ['ConsultData', 'ConsultDataEdit', { grade: 3, gradeStr: '大学' }, '大学'],
  ])('%s: %s', async (route, event, payload, shown) => {
    // The same form is opened twice, so both copies listen for the same event.
    await open(route);
    await open(route);
    await fire(event, payload);
    expect(texts()).toContain(shown);
    await goBack();
    expect(texts()).not.toContain(shown);
    await fire(event, payload);
    expect(texts()).toContain(shown);
  });
});

test('a new review opens the reviews on the topmost page of its shop', async () => {
  // From bottom to top: own, other, own, other. The event names the own shop while another covers
  // it, so nothing is pushed until going back uncovers the third page. The single push shows that
  // the first page stays quiet.
  const shops = [ids.companies.own, ids.companies.other, ids.companies.own, ids.companies.other];
  for (const companyId of shops) await open('RNShop', { params: { companyId } });
  await fire('postCompanyAssessment', ids.companies.own);
  expect(pushes()).toEqual([]);
  await goBack();
  expect(pushes()).toEqual([{ name: 'ShopAllComments', params: { companyId: ids.companies.own } }]);
});
