/*
 * Opens the preview with a prepared answer and checks which steps, texts and viewer calls result.
 */
import { hostCalls, open, press, screen, server, texts } from '@sandbox/testing';

// The later `workAfter` must win, and `workFilming` must stay hidden.
test('the last step of a type counts, and what an entry lacks is left out', async () => {
  server.reply('GET /new/workVote/feed/browse', {
    workVoteInfo: { type: 2 },
    feed: [
      { type: 'workBefore' },
      { type: 'workFilming', content: '过程' },
      { type: 'workAfter', content: '旧稿' },
      { type: 'workAfter', image_urls: ['http://a/1', 'http://a/2'], originality: '2' },
    ],
  });
  await open('WorkVoteLook');
  expect(texts()).toEqual(expect.arrayContaining(['模特纹身前', '手稿成品效果', '元素参考设计']));
  expect(texts().join()).not.toMatch(/过程|旧稿|Vantero/);
  expect(screen.queryByLabelText('播放视频')).toBeNull();

  // The model has no pictures, so position 1 is the finished work's second.
  await press('查看图片', 1);
  expect(hostCalls('ImagePreview.preview')).toEqual([[['http://a/2'], 0, false, false]]);
});
