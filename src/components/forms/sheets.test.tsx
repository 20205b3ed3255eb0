/*
 * Opens two sheets through their references, presses a button, and checks both the outcome and
 * that no text is left on screen, which means the sheet has closed.
 */
import { createRef } from 'react';
import { host, hostCalls, launch, press, screen, settle, show, texts } from '@sandbox/testing';
import { PhotoSourceSheet } from './PhotoSourceSheet';
import { WeChatShareSheet } from './WeChatShareSheet';

// The columns are button, share type, expected host method and expected link. Moments gets the web
// link even with share type 1.
it.each([
  ['微信', 0, 'UMSocial.shareWeiXin', 'https://web'],
  ['微信', 1, 'UMSocial.shareMinWeiXin', 'pages/index'],
  ['朋友圈', 1, 'UMSocial.sharePYQ', 'https://web'],
])(
  '%s with share type %d shares what the sheet was created with',
  async (target, shareType, method, link_url) => {
    // The sheet is drawn twice. The late title must not be sent, since the state was filled at
    // creation, but the late `onCancel` must run, since it is read from the props.
    const sheet = createRef<WeChatShareSheet>();
    const onCancel = jest.fn();
    const share = { content: '简介', sharedURL: 'https://web', sharedMinURL: 'pages/index', shareType };
    await launch();
    host.answer(method, '1');
    await show(<WeChatShareSheet ref={sheet} {...share} />);
    await show(<WeChatShareSheet ref={sheet} {...share} title="迟到的标题" onCancel={onCancel} />);
    sheet.current?.toggle();
    await settle();
    await press(target);

    expect(hostCalls(method)).toEqual([[{ title: '', desc: '简介', img_url: '', link_url }]]);
    expect(onCancel).toHaveBeenCalledTimes(1);
    expect(texts()).toEqual([]);
  },
);

it.each([
  ['拍照', ['camera']],
  ['相册', ['album']],
  ['取消', []],
])('%s closes the photo-source sheet, which its backdrop does not', async (button, expected) => {
  const sheet = createRef<PhotoSourceSheet>();
  // Records the callbacks in order; cancelling has to leave it empty.
  const chosen: string[] = [];
  await show(
    <PhotoSourceSheet
      ref={sheet}
      onClickCamera={() => chosen.push('camera')}
      onClickPhoto={() => chosen.push('album')}
    />,
  );
  sheet.current?.toggle();
  await settle();
  expect(screen.queryByLabelText('关闭弹窗')).toBeNull();
  await press(button);

  expect([chosen, texts()]).toEqual([expected, []]);
});
