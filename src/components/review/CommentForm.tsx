/*
 * A base for forms that send a text with optional pictures. Subclasses supply the fields, the
 * limit and the request, while the base holds the text and pictures in its state. Pictures arrive
 * from the picker or through the `imagePicker` event, and both ways end in `imageChanged`.
 * Submitting runs in order: check the text, upload, send, then announce and close. A step that
 * fails ends the run with the form still open.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { isPickedFor } from '@/app/host/lastPick';
import { pickPictures } from '@/app/host/pickedPaths';
import type { ApiResponse } from '@/app/http/response';
import { withoutIndex } from '@/app/lists';
import type { RouteName } from '@/app/navigation/routeParams';
import { withProgress } from '@/app/progress';
import { toast, toastError } from '@/app/toast';
import { asLocalPicture, type LocalPicture, type PictureEntry } from '@/app/upload/pictures';
import { uploadPictures } from '@/app/upload/uploadPictures';
import { FooterBar } from '../bars/FooterBar';
import { ParagraphInput } from '../inputs/ParagraphInput';
import { Body } from '../layout/Body';
import { Screen } from '../screens/Screen';
import { colors, commonStyles, pageBgColor, pageMargin2 } from '../styles';
import { PillButton } from '../widgets/PillButton';
import { Text } from '../widgets/Text';
import { CommentPictures, type AddTileProps } from './CommentPictures';

interface FormState {
  content: string;
  images: LocalPicture[];
}

export const FEEDBACK_PLACEHOLDER = '说说您对哪里不满意，我们会尽快改进，感谢您对Quorlin的支持！';

/** A buyer's text and pictures. Its button uploads the pictures, sends both and goes back. */
export abstract class CommentForm<Route extends RouteName, State extends object = object> extends Screen<
  Route,
  State,
  object,
  FormState
> {
  /** The most pictures that can be picked. */
  abstract getLimit(): number;

  /** The white block, from `renderLabel`, `renderTextField` and `renderImagesView`. */
  abstract renderFields(): ReactNode;

  /** `pics` is the JSON list of the pictures' addresses. */
  abstract send(content: string, pics: string): Promise<ApiResponse>;

  /** Tells the other screens, just before the form goes back. */
  abstract onSent(): void;

  /**
   * Does nothing unless overridden. The text and pictures stay in the state, so the user can
   * submit again.
   */
  onRefused(_res: ApiResponse) {}

  /** Whether the busy overlay covers the form while it is sent. */
  isSendCovered() {
    // Affects only the sending; the upload reports its progress either way.
    return true;
  }

  getSubmitText() {
    return '提交';
  }

  override componentDidMount() {
    super.componentDidMount();
    // The event carries no proof of whom the pictures are for, so `isPickedFor` decides with this
    // form's `nav`.
    this.listen('imagePicker', (pictures) => isPickedFor(this.nav) && this.imageChanged(pictures));
  }

  override renderBody() {
    return (
      <Body style={styles.page}>
        <View style={styles.block}>{this.renderFields()}</View>
      </Body>
    );
  }

  override renderFooter() {
    return (
      <FooterBar>
        <PillButton
          text={this.getSubmitText()}
          height={42}
          style={commonStyles.fill}
          onPress={this._submit}
        />
      </FooterBar>
    );
  }

  override renderFloatViews(): ReactNode {
    return this.renderProgress();
  }

  protected override getBaseState(): FormState {
    return { content: '', images: [] };
  }

  protected renderLabel(text: string) {
    return <Text style={styles.label}>{text}</Text>;
  }

  protected renderTextField(placeholder: string, height: number) {
    return (
      <ParagraphInput
        value={this.state.content}
        placeholder={placeholder}
        style={[styles.text, { height }]}
        onChangeText={(content) => void this.setAsyncState({ content })}
      />
    );
  }

  /**
   * Once the limit is reached the add tile is left out, and it returns when a picture is deleted.
   */
  protected renderImagesView(addTile: AddTileProps) {
    const { images } = this.state;
    return (
      <CommentPictures
        images={images}
        addTile={images.length < this.getLimit() ? addTile : undefined}
        onDelete={(index) => this.changeImages((held) => withoutIndex(held, index))}
      />
    );
  }

  /**
   * Adds to the pictures already held. Called without a list, it adds nothing.
   */
  protected imageChanged(pictures: PictureEntry[] = []) {
    this.changeImages((held) => [...held, ...pictures.map(asLocalPicture)]);
  }

  /**
   * Asks only for the room that is left: with a limit of 9 and 4 pictures held, 5.
   */
  protected readonly _onImagePress = async () =>
    this.imageChanged(await pickPictures(this.getLimit() - this.state.images.length));

  /**
   * Works from the state that React passes in, not from `this.state`, so changes made in quick
   * succession build on one another.
   */
  private changeImages(change: (held: LocalPicture[]) => LocalPicture[]) {
    this.setState((state) => ({ ...state, images: change(state.images) }));
  }

  /**
   * Set up while the instance is being constructed, so `nav` must exist by then.
   */
  private readonly _submit = this.nav.sendAndLeave(async () => {
    const { content, images } = this.state;
    // Text is required, pictures are not.
    if (!content) return toastError('请填写文字！');
    const options = { onProgress: this.showProgress, formPost: true, asUrls: true };
    // Without pictures nothing is uploaded and `pics` is an empty array. That is truthy, so it
    // passes the next check and is sent as "[]".
    const pics = images.length > 0 ? await uploadPictures(images, options) : [];
    // Without an upload result nothing is sent, and the form keeps its contents.
    if (!pics) return;

    // The request starts here, before the overlay is chosen, so `isSendCovered` changes what is
    // shown and not what is sent.
    const sending = this.send(content, JSON.stringify(pics));
    const res = await (this.isSendCovered() ? withProgress(this.showProgress, sending) : sending);
    // A refusal returns before the toast, `onSent` and `close`, so no other screen hears of it.
    if (!res.isOk) return this.onRefused(res);
    toast('提交成功');
    this.onSent();
    this.close();
  });
}

const styles = StyleSheet.create({
  page: { backgroundColor: pageBgColor },
  block: { backgroundColor: colors.white },
  label: { marginTop: 14, marginHorizontal: pageMargin2, fontSize: 15, fontWeight: '600', color: colors.ink },
  text: { paddingHorizontal: pageMargin2, paddingVertical: 12, lineHeight: 20 },
});
