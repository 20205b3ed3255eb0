import { createRef, type ReactNode } from 'react';
import { StyleSheet, View, type TextInputSelectionChangeEvent } from 'react-native';
import { pickPictures } from '@/app/host/pickedPaths';
import { withoutIndex } from '@/app/lists';
import { logError } from '@/app/log';
import { toLogin } from '@/app/loginGate';
import { oneAtATime } from '@/app/oneAtATime';
import { passesPhoneGate } from '@/app/phoneGate';
import { isTourist } from '@/app/roles';
import { toast, toastError } from '@/app/toast';
import { asLocalPicture, MAX_PICTURES, type LocalPicture, type PictureEntry } from '@/app/upload/pictures';
import { uploadPictures } from '@/app/upload/uploadPictures';
import { deleteBackwards, insertEmoji, namesToCodes } from '../emoji/bracketNames';
import { OWLS_NET_DATA_100 } from '../emoji/emojiTables';
import { EmojiPanel, OwlPanel } from '../emoji/panels';
import { ScreenBase } from '../screens/ScreenBase';
import { colors, commonStyles } from '../styles';
import { BarEndButton, SendingMark, ToolRow } from './chatBarParts';
import { HostTextInput } from './HostTextInput';
import { KeyboardSpacer } from './KeyboardSpacer';
import { PictureStrip } from './PictureStrip';
import { replyPlaceholder } from './replyPlaceholder';

export interface ChatInputBarProps {
  /** Open with the emoji panel. */
  needShowEmotions?: boolean;
  /** Open with the keyboard. */
  showKeyboard?: boolean;
  /** The owner has hidden the bar, which comes back with its text and pictures. */
  isAway?: boolean;
  /** Sending has begun, and the mark covers the bar. */
  onClickSend?: () => unknown;
  /** Sending broke off; the bar is usable again, with its text and pictures. */
  onSendStopped?: () => unknown;
}

type Panel = 'emoji' | 'owl';

interface BarState {
  /** Null until something is typed. */
  content: string | null;
  cursorIndex: number;
  /** A photo is a record; a sticker is its address, so the upload passes it by. */
  images: PictureEntry[];
  replyName?: string | null;
  panel?: Panel;
  isBottomViewVisible: boolean;
  isSendBtn: boolean;
  showMark: boolean;
}

/** The base of comment composers: text with emoji, owl stickers and photos. A subclass sends them in `_comment`. */
export abstract class ChatInputBar<
  Props extends object = object,
  State extends object = object,
> extends ScreenBase<never, State, ChatInputBarProps & Props, BarState> {
  private readonly input = createRef<HostTextInput>();
  /** The bar lowered the keyboard itself, so the panels stay when it has gone. */
  private keepOriginal = false;

  /** A subclass that refuses tells the user why. */
  async _haveSubmitRight(): Promise<boolean> {
    return true;
  }

  /** `images` holds the keys of photos and the addresses of stickers. The mark stays until the owner removes the bar. */
  async _comment(_content: string | null, _images?: string[]): Promise<unknown> {
    return undefined;
  }

  _submitSucc() {
    toast('发布成功！');
  }

  setReplyName(replyName?: string | null) {
    this.patch({ replyName });
  }

  showKeyboard() {
    this.input.current?.showKeyboard();
  }

  hideKeyboard() {
    this.input.current?.hideKeyboard();
  }

  showMark() {
    this.props.onClickSend?.();
    this.patch({ showMark: true });
  }

  imageChanged(photos: LocalPicture[]) {
    this.patch({ images: [...this.state.images, ...photos], isBottomViewVisible: true });
  }

  // The next four are for a subclass that edits the text itself, with emoji as bracketed names.

  _onSelectionChange({ nativeEvent }: TextInputSelectionChangeEvent) {
    this.patch({ cursorIndex: nativeEvent.selection.start });
  }

  _onInsertEmoji(code: string) {
    this.patch(insertEmoji(this.draft, code));
  }

  _onDeleteText() {
    this.patch(deleteBackwards(this.draft));
  }

  _disposeContent(text: string) {
    return namesToCodes(text);
  }

  override componentDidUpdate({ isAway }: Readonly<ChatInputBarProps>) {
    if (isAway === this.props.isAway) return;
    if (this.props.isAway) this.hideKeyboard();
    else if (this.props.needShowEmotions) this._showEmotions();
    else this.showKeyboard();
  }

  override render(): ReactNode {
    const { content, images, replyName, panel, isBottomViewVisible, isSendBtn, showMark } = this.state;
    return (
      <View>
        <PictureStrip pictures={images} opaque={showMark} onDelete={this._onImageDeletePress} />
        <View style={styles.bar}>
          <View style={commonStyles.row}>
            <HostTextInput
              ref={this.input}
              grows
              height={60}
              style={styles.input}
              placeholder={replyPlaceholder(replyName)}
              autoFocus={this.props.showKeyboard}
              isAway={this.props.isAway}
              onChangeText={this._onChange}
              onKeyboardShow={this.keyboardDidShowHandler}
              onKeyboardHide={this.keyboardDidHideHandler}
            />
            <BarEndButton
              isSendBtn={isSendBtn}
              hasContent={Boolean(content) || images.length > 0}
              onSend={this._onSend}
              onEmotions={this._showEmotions}
            />
          </View>
          {isBottomViewVisible && (
            <ToolRow
              isEmotionsVisible={panel === 'emoji'}
              isOwlVisible={panel === 'owl'}
              onAddImage={this._onAddImage}
              onEmotions={() => this.togglePanel('emoji')}
              onOwl={() => this.togglePanel('owl')}
            />
          )}
          {panel === 'emoji' && <EmojiPanel height={334} onSelected={this._onEmojiSelected} />}
          {panel === 'owl' && <OwlPanel onSelected={this._onOwlSelected} />}
        </View>
        <KeyboardSpacer underPanel={!!panel} />
        {showMark && <SendingMark />}
      </View>
    );
  }

  protected override getBaseState(): BarState {
    const isOpen = Boolean(this.props.needShowEmotions);
    return {
      content: null,
      cursorIndex: 0,
      images: [],
      panel: isOpen ? 'emoji' : undefined,
      isBottomViewVisible: isOpen,
      isSendBtn: isOpen,
      showMark: false,
    };
  }

  protected readonly _onChange = (content: string) => this.patch({ content });

  private get draft() {
    return { content: this.state.content ?? '', cursorIndex: this.state.cursorIndex };
  }

  private patch(patch: Partial<BarState>) {
    void this.setAsyncState(patch);
  }

  private readonly keyboardDidShowHandler = () => {
    this.keepOriginal = false;
    this.patch({ panel: undefined, isBottomViewVisible: true, isSendBtn: true });
  };

  private readonly keyboardDidHideHandler = () => {
    if (this.keepOriginal) return;
    this.patch({ panel: undefined, isBottomViewVisible: false, isSendBtn: Boolean(this.state.content) });
  };

  /** An open panel gives way to the keyboard, whose arrival closes it. */
  private togglePanel(panel: Panel) {
    if (this.state.panel === panel) return this.showKeyboard();
    this.keepOriginal = true;
    this.patch({ panel });
    this.hideKeyboard();
  }

  private readonly _showEmotions = () =>
    this.patch({ panel: 'emoji', isBottomViewVisible: true, isSendBtn: true });

  private readonly _onEmojiSelected = (code: string) => this.input.current?.insert(code);

  private readonly _onOwlSelected = (code: string) => {
    const sticker = OWLS_NET_DATA_100[code];
    if (sticker && this.hasRoom()) this.patch({ images: [...this.state.images, sticker] });
  };

  private readonly _onAddImage = async () => {
    if (!this.hasRoom()) return;
    this.keepOriginal = true;
    const paths = await pickPictures(MAX_PICTURES - this.state.images.length);
    if (paths.length > 0) this.imageChanged(paths.map(asLocalPicture));
  };

  private readonly _onImageDeletePress = (index: number) =>
    this.patch({ images: withoutIndex(this.state.images, index) });

  private hasRoom() {
    const isFull = this.state.images.length >= MAX_PICTURES;
    if (isFull) toastError('最多选择9张图片');
    return !isFull;
  }

  private readonly _onSend = oneAtATime(async () => {
    if (isTourist(this.ownerInfo)) return toLogin();
    if (!(await passesPhoneGate(this.nav))) return;
    try {
      if (await this._haveSubmitRight()) await this.send();
    } catch (error) {
      logError(error);
      this.stopSending();
    }
  });

  private async send() {
    const { content, images } = this.state;
    if (!content && images.length === 0) return toastError('请输入内容！');
    this.hideKeyboard();
    this.showMark();
    if (images.length === 0) return this._comment(content);
    const stored = await uploadPictures(images);
    return stored ? this._comment(content, stored) : this.stopSending();
  }

  /** Makes the bar usable again, with its text and pictures. */
  protected stopSending() {
    this.patch({ showMark: false });
    this.props.onSendStopped?.();
  }
}

const styles = StyleSheet.create({
  bar: { backgroundColor: colors.white },
  input: { flex: 1, marginTop: 12, marginBottom: 11, marginLeft: 15 },
});
