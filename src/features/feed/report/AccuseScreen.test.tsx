/*
 * Drives the report screen as a user would, by opening it with route params, tapping and typing,
 * then checks the requests sent, the toasts and the screen stack. The cases cover what each kind
 * sends, the order of the form checks, failed uploads and refused reports, and leaving before the
 * answer arrives.
 */
import {
  host,
  open,
  ORIGIN,
  press,
  screen,
  server,
  settle,
  stack,
  texts,
  toasts,
  type,
} from '@sandbox/testing';

const ACCUSE = 'PUT /new/accuse';
/**
 * Every case gets all of these ids, so the exact match on the body also proves that no id of
 * another kind slips in.
 */
const targetIds = {
  feedId: 'f',
  userId: 'u',
  productId: 'w',
  commentId: 'c',
  manuscriptId: 'm',
  pictureSetId: 's',
  pictureSetPicId: 'p',
};

/**
 * The default reason is in every list of reasons, so it can be pressed whatever the kind.
 */
async function fillIn(reason = '其它') {
  await press(reason);
  await type(/^请详细描述/, '经过');
}

// Each row holds the kind opened, the title expected, the reason pressed and the body fields that
// depend on them. Kinds 40 and 41 go out as kind 1, and 99 is in no table, so it is sent without
// an id.
test.each([
  [1, '举报动态', '未成年人', { feedId: 'f', reasonType: '9' }],
  [2, '举报用户', '刷人气', { reportedId: 'u', reasonType: '6' }],
  [3, '举报纹身师作品', '盗图', { productId: 'w', reasonType: '1' }],
  [4, '举报用户评论', '淫秽', { commentId: 'c', reasonType: '4' }],
  [5, '举报手稿', '其它', { feedId: 'm', reasonType: '5' }],
  [6, '举报图集', '虚假信息', { pictureSetId: 's', reasonType: '2' }],
  [7, '举报图集图片', '垃圾广告', { pictureSetPicId: 'p', reasonType: '3' }],
  [8, '举报免费手稿', '盗图', { feedId: 'm', reasonType: '1' }],
  [10, '举报', '未成年人', { feedId: 'f', reasonType: '9' }],
  [40, '举报视频', '色情低俗', { feedId: 'f', reasonType: '8', accuseType: '1' }],
  [41, '举报', '未成年人', { feedId: 'f', reasonType: '9', accuseType: '1' }],
  [99, '举报', '盗图', { reasonType: '1' }],
])('kind %i, %s, for %s', async (accuseType, title, reason, sent) => {
  await open('Accuse', { params: { accuseType, ...targetIds } });
  expect(texts()).toContain(title);
  await fillIn(reason);
  await press('提交');
  expect(server.requests(ACCUSE)[0]?.body).toEqual({
    accuseType: String(accuseType),
    description: '经过',
    ...sent,
  });
  expect(toasts()).toEqual(['举报成功！']);
  expect(stack()).not.toContain('Accuse');
});

test('a fan cannot be reported for inflating their popularity', async () => {
  await open('Accuse', { params: { accuseType: 2, companyName: '爱好者' } });
  expect(texts()).not.toContain('刷人气');
});

test('the reason is checked first, then the description, and a second tap files no second report', async () => {
  await open('Accuse');
  await press('提交');
  await press('其它');
  await press('提交');
  await fillIn();
  // Holding the answer keeps the first report pending while the second tap lands.
  const release = server.hold(ACCUSE);
  await press('提交');
  await press('提交');
  release();
  await settle();
  expect(toasts()).toEqual(['请选择举报原因', '请输入违规行为描述', '举报成功！']);
  expect(server.requests(ACCUSE)).toHaveLength(1);
});

test('neither a picture that the storage refuses nor a refused report leaves the overlay up', async () => {
  await open('Accuse');
  host.fire('imagePicker', [{ uri: `${ORIGIN}/cdn/sample-1`, width: 30, height: 40 }]);
  await fillIn();
  const recover = server.fail('POST /upload', { status: 401 });
  await press('提交');
  // The upload failed, so the report itself must not have gone out.
  expect(server.requests(ACCUSE)).toEqual([]);
  expect(screen.queryByTestId('loading')).toBeNull();

  recover();
  server.fail(ACCUSE, { msg: '已经举报过了' });
  await press('提交');
  // The key ends in the size of the picked picture, 30 by 40.
  expect(server.requests(ACCUSE)[0]?.body.evidence_image).toEqual([expect.stringMatching(/^\d+_30X40$/)]);
  expect(toasts()).toEqual(['第1上传失败，请重试或者查看网络！', '已经举报过了']);
  expect(screen.queryByTestId('loading')).toBeNull();
});

test('an answer that comes after the user has left does not close the screen beneath', async () => {
  await open('Test');
  await open('Accuse', { params: { accuseType: 1, feedId: 'f' } });
  await fillIn();
  const release = server.hold(ACCUSE);
  await press('提交');
  await press('返回');
  await settle();

  // The user is back on the first screen by now, so the late success must not close that one too.
  release();
  await settle();
  expect(stack()).toEqual(['Test']);
});
