/*
 * Drives the chat input from outside by typing, moving the cursor and sending faces, and checks
 * the exact sequence of texts and heights it emits.
 */
import { addHostListener } from '@/app/host/hostEvents';
import { RCTChatInputView, type ChatInputData } from '@/app/host/views';
import { fireEvent, launch, screen, show, type } from '@sandbox/testing';

const draw = (data: ChatInputData) =>
  show(<RCTChatInputView style={{ height: 60 }} data={{ placeholder: '评论', ...data }} />);

test('edits at the cursor and reports every change with its height', async () => {
  await launch();
  const reports: string[] = [];
  const stop = addHostListener('ChatInputContentChange', (report) => reports.push(report));

  await draw({});
  await type('评论', '好看');
  fireEvent(screen.getByPlaceholderText('评论'), 'selectionChange', {
    nativeEvent: { selection: { start: 1 } },
  });
  // The view acts when `face` changes, so the empty values between make the second deletion count
  // as a new order.
  for (const face of ['/{six}', '', '/{del', '', '/{del', '']) await draw({ face });
  await type('评论', '一\n二\n三');
  stop();

  // One line needs 20 + 2 × 8 = 36, so the view's own 60 wins; three lines need 3 × 20 + 16 = 76.
  // The first deletion removes `[666]` as a whole.
  expect(reports).toEqual(['好看##60', '好[666]看##60', '好看##60', '看##60', '一\n二\n三##76']);
});
