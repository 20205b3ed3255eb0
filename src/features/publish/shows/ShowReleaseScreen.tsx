/*
 * Two forms for the buyer show, one for a fan's own tattoo and one for a tattooist's customer,
 * built on a shared abstract screen. The subclasses supply the show type and the wording, and the
 * tattooist's form adds an example picture that can be closed. The shared part checks the draft,
 * adds the show type to it and names the request, while the emoji form it extends supplies the
 * draft, the input and the picture handling.
 */
import X from 'lucide-react-native/icons/x';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { publishBuyerShowAPI } from '@/app/api/publishing';
import { BuyerShowExample } from '@/assets/publish/BuyerShowExample';
import { UploadPrompt } from '@/assets/publish/UploadPrompt';
import { EmojiPanel } from '@/components/emoji/panels';
import { FormBody } from '@/components/forms/FormBody';
import { HostTextInput } from '@/components/inputs/HostTextInput';
import { windowWidth } from '@/components/metrics';
import { colors, pageMargin2 } from '@/components/styles';
import { IconButton } from '@/components/uiKit';
import { EmojiFormScreen } from '../post/EmojiFormScreen';

/**
 * These numbers are sent with the request as `showType`, so they must stay in step with the
 * server.
 */
const ShowType = { customersTattoo: 1, ownTattoo: 2 } as const;

const FOCUS_DELAY_MS = 500;
/**
 * The window less one page margin per side. The input and the example picture share it, so their
 * edges line up.
 */
const CONTENT_WIDTH = windowWidth - 2 * pageMargin2;

const INPUT_LOOK = {
  width: CONTENT_WIDTH,
  backgroundColor: '#feffff',
  placeholderTextColor: '#b8b8b8',
  fontSize: 14,
  fontFamily: 'PingFangSC-Regular',
};

/** Posts a tattoo photo with a short text to the buyer show. */
abstract class ShowReleaseScreen<State extends object = object> extends EmojiFormScreen<never, State> {
  /**
   * Subclasses set these as fields, which are initialised after this class's constructor has run.
   * Read them in methods, not in a constructor here.
   */
  protected abstract readonly showType: number;
  protected abstract readonly placeholder: string;
  /** The words on the grid's add tile. */
  protected abstract readonly uploadPrompt: string;

  /**
   * The keyboard opens after a short delay rather than during mounting. The optional call covers
   * an input that is not there at that moment.
   */
  override onMount() {
    this.after(FOCUS_DELAY_MS, () => this.input.current?.showKeyboard());
  }

  /**
   * The picture check comes first. `refuse` is reached only without a picture; with one, the
   * result is that of `requireNoContact`.
   */
  override _validateData() {
    return (this.canPublish || this.refuse('图片不能都为空')) && this.requireNoContact();
  }

  /**
   * `type` is taken out and put back so that the keys run `type`, `showType`, then the rest. The
   * draft's fields are spread last, so one named `showType` would replace the value set here. The
   * result is also kept in `this.data`.
   */
  override _getSubmitData(images?: string[]) {
    const { type, ...fields } = this.draftWith(images);
    this.data = { type, showType: this.showType, ...fields };
    return this.data;
  }

  override _getSubmitApi() {
    return publishBuyerShowAPI;
  }

  override _submitSuccess() {
    this.finishInCommunity();
  }

  /**
   * The add tile gets its extra margins only when pictures stand before it.
   */
  override getPicPickerProps() {
    return {
      addTile: <UploadPrompt text={this.uploadPrompt} style={this.canPublish && styles.afterPictures} />,
    };
  }

  override renderBody() {
    // Both the scroll content and the pressable grow to fill the form, so a tap on empty space
    // below the fields also closes the emoji panel. `accessible={false}` keeps screen readers from
    // treating the whole form as one element.
    return (
      <FormBody contentContainerStyle={styles.body}>
        <Pressable accessible={false} style={styles.body} onPress={this.closeEmotions}>
          <HostTextInput
            {...this.inputProps}
            placeholder={this.placeholder}
            style={styles.input}
            contentStyle={INPUT_LOOK}
          />
          <View style={styles.tools}>{this.renderTools()}</View>
          {this._getPicPickerWithoutTitle()}
          {this.renderExample()}
        </Pressable>
      </FormBody>
    );
  }

  /**
   * The panel is drawn before the inherited views, which therefore lie above it where they
   * overlap.
   */
  override renderFloatViews() {
    return (
      <>
        {this.state.isEmotionsVisible && (
          <View style={styles.panel}>
            <EmojiPanel onSelected={this.insertEmoji} onBackKey={this.closeEmotions} />
          </View>
        )}
        {super.renderFloatViews()}
      </>
    );
  }

  /**
   * Pictures alone decide; text without a picture is not enough. `_validateData` and the add
   * tile's margins rely on this too.
   */
  protected override get canPublish() {
    return this.pictures.length > 0;
  }

  /**
   * The keyboard is put away whichever way the panel switches, so closing the panel does not bring
   * it back.
   */
  protected override _toggleEmotions() {
    this.showEmotions(!this.state.isEmotionsVisible);
    this.input.current?.hideKeyboard();
  }

  /**
   * Nothing by default. A subclass can return something to show below the picture grid.
   */
  protected renderExample(): ReactNode {
    return null;
  }
}

/** A fan posts their own tattoo. */
export class ShowTattooReleaseScreen extends ShowReleaseScreen {
  protected override readonly showType = ShowType.ownTattoo;
  protected override readonly placeholder = '说一说你身上纹身的含义吧….';
  protected override readonly uploadPrompt = '上传你的纹身照';
}

/** A tattooist posts a customer's. */
export class BuyShowReleaseScreen extends ShowReleaseScreen<{ exampleShow: boolean }> {
  protected override readonly showType = ShowType.customersTattoo;
  protected override readonly placeholder = '讲一讲顾客身上纹身的含义吧….';
  protected override readonly uploadPrompt = '上传买家秀';

  /**
   * The example is visible whenever the form is opened. Closing it lasts for this instance of the
   * screen, since the choice is kept in state alone.
   */
  override getInitState() {
    return { exampleShow: true };
  }

  protected override renderExample() {
    if (!this.state.exampleShow) return null;
    return (
      <View style={styles.example}>
        <BuyerShowExample width={CONTENT_WIDTH} />
        <IconButton
          icon={X}
          label="关闭示例"
          size={18}
          color={colors.white}
          style={styles.close}
          onPress={() => this.setState({ exampleShow: false })}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  body: { flexGrow: 1 },
  input: { width: CONTENT_WIDTH, marginLeft: pageMargin2 },
  tools: { marginBottom: 10 },
  afterPictures: { marginLeft: 6, marginVertical: 3 },
  panel: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  example: { marginHorizontal: pageMargin2, marginBottom: 30 },
  close: { position: 'absolute', top: 0, right: 0, width: 35, height: 35 },
});
