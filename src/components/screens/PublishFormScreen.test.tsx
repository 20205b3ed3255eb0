/*
 * Drives a small `PublishFormScreen` subclass through its confirm road, with the host's picker and
 * upload and the server's replies scripted. Each test opens the form, picks pictures or edits the
 * text, presses 发布, then reads the bodies sent, the toasts and the overlay. Answers for the host
 * must be set before the press that asks for them.
 */
import { toast } from '@/app/toast';
import type { Feed } from '@/app/records/feed';
import type { PictureEntry } from '@/app/upload/pictures';
import {
  consoleOutput,
  fireEvent,
  host,
  hostCalls,
  lastPush,
  press,
  screen,
  server,
  settle,
  show,
  texts,
  toasts,
  type,
} from '@sandbox/testing';
import { RowInput } from '../forms/rows';
import { PublishFormScreen } from './PublishFormScreen';

const SUBMIT = 'PUT /new/feeds';
const HOST_UPLOAD = 'SelectImages.requestQiNiuServer';

type State = { content: string; count: number; imagePathList: PictureEntry[] };

/**
 * The smallest form that reaches every step. Its content starts filled, so validation passes until
 * a test clears it, and `kept` stands for pictures that were there before the edit.
 */
class Form extends PublishFormScreen<never, State, { kept?: string[] }> {
  override title = '发动态';

  override getInitState() {
    return { content: '新作品', count: 0, imagePathList: this.props.kept ?? [] };
  }

  /**
   * Copies the grid's count into state, so that the label shows it and a test can read it as text.
   */
  override imageChanged() {
    this.setState({ count: this.pictures.length });
  }

  override _validateData() {
    if (!this.state.content) toast('请填写内容');
    return Boolean(this.state.content);
  }

  override _getSubmitData(images?: string[]) {
    return { content: this.state.content, image_urls: images };
  }

  override _submitSuccess(feed?: Feed) {
    toast(`已发布 ${feed?._id}`);
  }

  override renderBody() {
    return (
      <>
        <RowInput
          label="内容"
          value={this.state.content}
          onChangeText={(content) => this.setState({ content })}
        />
        {this._getPicPicker(`已选${this.state.count}张`)}
      </>
    );
  }
}

async function openForm(form = <Form />) {
  server.reply(SUBMIT, { _id: 'f1' });
  await show(form, { platform: 'android' });
  host.answer(HOST_UPLOAD, (uri: string) => `key${uri}`);
}

/**
 * The host answers with one string, its paths joined by `##`.
 */
async function pick(answer: string) {
  host.answer('SelectImages.select', answer);
  await press('添加图片');
}

const submitted = () => server.bodies(SUBMIT);
/**
 * A query, not a get, since a missing overlay is a valid answer here and must not throw.
 */
const isBusy = () => screen.queryByTestId('loading') !== null;

it('uploads with progress and submits once, the keys in order', async () => {
  await openForm(<Form kept={['old']} />);
  await pick('/a##/b##/c');
  const releaseToken = server.hold('GET /new/qiniu/upload/token');
  const releaseSubmit = server.hold(SUBMIT);
  // The second press lands while the first is still under way. `confirm` takes one at a time, so a
  // single body is expected below.
  fireEvent.press(screen.getByText('发布'));
  await press('发布');
  expect(texts()).toContain('开始上传图');

  releaseToken();
  await settle();
  expect(texts()).toContain('提交数据...');

  releaseSubmit();
  await settle();
  expect(submitted()).toEqual([{ content: '新作品', image_urls: ['old', 'key/a', 'key/b', 'key/c'] }]);
  expect(toasts()).toEqual(['已发布 f1']);
  expect(isBusy()).toBe(false);
});

// The host is told how many places are left: 9 at first, then 9 - 7 = 2, and still 2 after the
// pick that added nothing.
it('takes nine pictures at most, and none from a cancelled pick', async () => {
  await openForm();
  await pick('1##2##3##4##5##6##7');
  await pick('');
  await pick('8##9');
  expect(hostCalls('SelectImages.select')).toEqual([[9], [2], [2]]);
  expect(screen.queryByLabelText('添加图片')).toBeNull();

  await press('删除图片');
  expect(texts()).toContain('已选8张');
  expect(screen.getByLabelText('添加图片')).toBeOnTheScreen();
});

it("uploads the camera's picture although it arrives as text", async () => {
  await openForm();
  host.fire('imagePicker', ['/shot', { uri: '/picked' }]);
  await settle();
  await press('发布');
  expect(submitted()[0]?.image_urls).toEqual(['key/shot', 'key/picked']);
});

it('submits nothing and keeps the form when the second picture fails', async () => {
  await openForm();
  // Only `/b` fails, and the toast counts from 1, hence 第2. `/a` was given a key, yet nothing is
  // submitted.
  host.answer(HOST_UPLOAD, (uri: string) => (uri === '/b' ? '-1' : 'key'));
  await pick('/a##/b##/c');
  await press('发布');

  expect(toasts()).toEqual(['第2上传失败，请重试或者查看网络！']);
  expect(submitted()).toEqual([]);
  expect(isBusy()).toBe(false);
  expect(screen.getAllByLabelText('删除图片')).toHaveLength(3);
});

it('checks the phone first, then the fields, and uploads nothing before both pass', async () => {
  await show(<Form kept={['old']} />, { userInfo: { noBindPhone: true } });
  host.answer('UMOneKeyLogin.oneKeyLogin', '1');
  await type('内容', '');
  await press('发布');
  // The content is empty too, but no toast appears, because the phone check ends the road before
  // `_validateData` runs.
  expect([lastPush()?.name, toasts()]).toEqual(['BindPhoneInput', []]);

  await openForm(<Form kept={['old']} />);
  await type('内容', '');
  await press('发布');
  expect(toasts()).toEqual(['请填写内容']);
  expect(server.sent).toEqual([]);
});

it("shows the server's refusal and can be confirmed again", async () => {
  await openForm();
  const recover = server.fail(SUBMIT, { msg: '发布太频繁' });
  await press('发布');
  recover();
  await press('发布');

  expect(toasts()).toEqual(['发布太频繁', '已发布 f1']);
  // Without pictures `_getSubmitData` gets no `images`, so neither body has `image_urls`.
  expect(server.sent.map(({ body }) => body)).toEqual([{ content: '新作品' }, { content: '新作品' }]);
});

it('hides the overlay when the endpoint throws', async () => {
  class BrokenForm extends Form {
    override _getSubmitApi() {
      return (_record: { content: string }) => Promise.reject(new Error('No encryption'));
    }
  }
  await openForm(<BrokenForm />);
  await press('发布');

  // `confirm` catches the rejection, logs it and hides the overlay. `splice(0)` empties the
  // recorded errors while counting them.
  expect(consoleOutput.errors.splice(0)).toHaveLength(1);
  expect([isBusy(), toasts()]).toEqual([false, []]);
});
