/*
 * Checks the pure functions behind the comment list and its rules with tables of cases. The list
 * tests share one frozen-in-spirit fixture, `thread`, and depend on every change returning a new
 * thread, because a function that altered it in place would upset the cases after it. Results are
 * reduced to short outlines, so a row shows order and nesting at a glance.
 */
import type { Comment } from '@/app/records/comment';
import { withCommentLike, withNewComment, withoutComment } from './commentList';
import { canComment, commentMenuItems } from './commentRules';

const reply = (_id: string) => ({ _id, comment_id: 'a' });
/**
 * Three shapes matter here: a comment that holds replies, a flat reply with no `replyList`, and a
 * bare comment.
 */
const list: Comment[] = [
  { _id: 'a', likeCount: 3, replyList: [reply('a1'), reply('a2')] },
  { _id: 'flat', replyUserInfo: { userId: 7 } },
  { _id: 'b' },
];
/**
 * The count takes in replies too: three rows and two replies make 5.
 */
const thread = { list, comment_count: 5 };
/**
 * Gives one string per row, the comment's id and then its replies' ids, such as 'a a1 a2'.
 */
const outline = (comments: Comment[]) =>
  comments.map(({ _id, replyList = [] }) => [_id, ...replyList.map((item) => item._id)].join(' '));

// An answer to a flat reply goes to the end of the list as a row of its own, while 'b', equally
// without replies, takes it underneath.
test.each([
  ['the post', undefined, ['a a1 a2', 'flat', 'b', 'new']],
  ['a comment with replies', 'a', ['a a1 a2 new', 'flat', 'b']],
  ['an older flat reply', 'flat', ['a a1 a2', 'flat', 'b', 'new']],
  ['a comment without replies', 'b', ['a a1 a2', 'flat', 'b new']],
])('an answer to %s finds its place', (_case, rowId, expected) => {
  const changed = withNewComment(thread, { _id: 'new' }, rowId);
  expect([outline(changed.list), changed.comment_count]).toEqual([expected, 6]);
});

// The id decides, not the position: 'b' is deleted although index 0 points at 'a'. Deleting 'a'
// takes two replies along, yet the count falls by just one, from 5 to 4.
test.each([
  ['a comment with its replies', { _id: 'a', index: 0, subIndex: -1 }, ['flat', 'b']],
  ['a reply', { _id: 'a2', index: 0, subIndex: 1 }, ['a a1', 'flat', 'b']],
  ['a comment that a reload has moved', { _id: 'b', index: 0, subIndex: -1 }, ['a a1 a2', 'flat']],
  [
    'what is gone already, or was never here,',
    { _id: 'a9', index: 0, subIndex: 5 },
    ['a a1 a2', 'flat', 'b'],
    5,
  ],
])('deleting %s counts one less only if it was held', (_case, deletion, expected, count = 4) => {
  const changed = withoutComment(thread, deletion);
  expect([outline(changed.list), changed.comment_count]).toEqual([expected, count]);
});

test('a change copies only the comment that it touches, and keeps its other fields', () => {
  const [changed, untouched] = withoutComment(thread, { _id: 'a1' }).list;
  expect(changed).toEqual({ _id: 'a', likeCount: 3, replyList: [reply('a2')] });
  // Identity, not equality: an untouched row must stay the same object.
  expect(untouched).toBe(list[1]);
  // Taking back a like where no count is held gives 0, not -1.
  expect(withCommentLike({ _id: 'c', favorite: 1 }, false)).toEqual({ _id: 'c', likeCount: 0 });
});

// Ids match across strings and numbers, as '1' and 1 do. Two missing ids must not match, or a
// tourist would be offered 删除.
test.each([
  ["the post's author", { userId: '1' }, 1, 1, '复制 举报 删除'],
  ["the comment's author", { userId: 2 }, 1, '2', '复制 删除'],
  ['staff', { userId: 3, role: 110 }, 1, 2, '复制 删除'],
  ['anyone else', { userId: 3, role: 100 }, 1, 2, '复制 举报'],
  ['a tourist, where the authors are missing,', {}, undefined, undefined, '复制 举报'],
])('%s gets the right menu', (_case, viewer, poster, writer, expected) => {
  const by = (userId?: string | number) => ({ _id: 'x', userInfo: { userId } });
  expect(commentMenuItems(by(poster), by(writer), viewer).join(' ')).toBe(expected);
});

// The third and fifth rows differ only in `annual`, which is enough to turn a yes into a no.
test.each([
  [{ sector: 0 }, { sector: 0 }, true],
  [{ sector: 30, v: 0 }, { sector: 30 }, true],
  [{ sector: 30, v: 1 }, { sector: 0 }, true],
  [{ sector: 30, v: 0 }, undefined, false],
  [{ sector: 30, v: 1, annual: { annual: 1 } }, { sector: 0 }, false],
])('%j may comment on a post by %j: %p', (viewer, userInfo, expected) => {
  expect(canComment({ _id: 'x', userInfo }, viewer)).toBe(expected);
});
