import { fireEvent, open, press, screen, server, settle, toasts, type } from '@sandbox/testing';

describe.each([
  ['WorkVoteComment', '文字点评...', '评论', 'POST /new/workVote/grade/feed/comment'],
  ['ExhibitionComments', '写下你的评论...', '发布', 'PUT /new/feeds/comments'],
] as const)('the comment bar of %s', (route, field, button, request) => {
  const typed = () => screen.getByPlaceholderText(field).props.value;

  test('sends a second comment while the first is on its way', async () => {
    await open(route);
    const release = server.hold(request);
    for (const text of ['一', '二']) {
      await type(field, text);
      await press(button);
    }
    fireEvent(screen.getByPlaceholderText('发送中…'), 'blur');
    release();
    await settle();
    expect(server.bodies(request)).toMatchObject([{ content: '一' }, { content: '二' }]);
    expect([toasts(), typed()]).toEqual([['发布成功！', '发布成功！'], '']);
  });

  test('brings a refused comment back once the field is free, and keeps it there', async () => {
    await open(route);
    const mend = server.fail(request, { msg: '稍后再试' });
    const release = server.hold(request);
    await type(field, '一');
    await press(button);
    await type(field, '二');
    release();
    await settle();
    expect([toasts(), typed()]).toEqual([['稍后再试'], '二']);

    for (const _time of [1, 2]) {
      fireEvent(screen.getByPlaceholderText(field), 'blur');
      await settle();
      expect(typed()).toBe('一');
    }
    mend();
    await press(button);
    expect(typed()).toBe('');
  });
});
