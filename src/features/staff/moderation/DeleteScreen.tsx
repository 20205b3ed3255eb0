/*
 * Lets staff remove a post or a work after choosing a reason. The choice, the note and the tick
 * live in the state, and readReason judges them both for the look of the button and again on
 * sending. A removal that the server accepts is announced to the rest of the app, and then the
 * form closes together with the page beneath it.
 */
import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { toast, toastError, toastFailure } from '@/app/toast';
import { EmojiText } from '@/components/emoji/EmojiText';
import { ReasonRow, Section } from '@/components/forms/reasonParts';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import {
  CommonWithoutBottomLineNavBar,
  EventBus,
  FooterBar,
  FooterButton,
  Input,
  NetImage,
  Screen,
  Text,
  Touchable,
} from '@/components/uiKit';
import { SquareTick } from '@/components/widgets/ticks';
import { postDeleted } from '@/features/feed/actions/remove';
import { AdminDeleteActionAPI } from '../manageApi';
import { RemoveType } from '../types';
import { OTHER_REASON, readReason, REMOVAL_REASONS } from './removalReasons';

interface State {
  /**
   * Undefined until a row is pressed, which readReason reports as a fault, so the form cannot go
   * out without a choice.
   */
  reasonType?: number;
  /** The note, which is kept while another reason is chosen. */
  description: string;
  /**
   * Sent as 1 or 0.
   */
  removeAll: boolean;
}

export class DeleteScreen extends Screen<'Delete', State> {
  override getInitState(): State {
    return { description: '', removeAll: false };
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back bottomLine title="删帖详情" />;
  }

  override renderBody() {
    const { image, content } = this.navigationParams;
    const { removeAll } = this.state;

    // Taps on the rows are handled even while the keyboard of the note is open, so changing the
    // reason does not take a first tap to close it.
    return (
      <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled">
        <Section title="删帖内容">
          <View style={styles.subject}>
            {!!image && <NetImage source={image} style={styles.picture} />}
            <EmojiText numberOfLines={3} textContent={content} textStyles={styles.content} />
          </View>
        </Section>
        <Section title="删帖原因">{this.renderReasons()}</Section>
        <Touchable
          accessibilityRole="checkbox"
          aria-checked={removeAll}
          style={[commonStyles.row, styles.removeAll]}
          onPress={() => this.setState((state) => ({ removeAll: !state.removeAll }))}
        >
          <SquareTick ticked={removeAll} size={16} color={colors.accent} />
          <Text style={styles.content}>清理全部相关</Text>
        </Touchable>
      </ScrollView>
    );
  }

  /**
   * A fault just pales the button, which can still be pressed and then tells what is lacking. With
   * the free reason chosen and no note it is faint, and the first typed character gives it the
   * accent colour.
   */
  override renderFooter() {
    const { fault } = readReason(this.state.reasonType, this.state.description);
    return (
      <FooterBar>
        <FooterButton
          text="提交"
          color={colors.white}
          ground={fault ? colors.faint : colors.accent}
          onPress={this._submit}
        />
      </FooterBar>
    );
  }

  /**
   * The input is mounted just while the free reason is chosen. Its text lives in the state, so it
   * comes back when staff switch to another reason and return.
   */
  private renderReasons() {
    return REMOVAL_REASONS.map(({ reasonType, name }) => {
      const chosen = reasonType === this.state.reasonType;
      return (
        <Fragment key={reasonType}>
          <ReasonRow name={name} chosen={chosen} onPress={() => this.setState({ reasonType })} />
          {chosen && reasonType === OTHER_REASON && (
            <Input
              multiline
              value={this.state.description}
              placeholder="请详细描述用户具体违规行为"
              style={styles.note}
              onChangeText={(description) => this.setState({ description })}
            />
          )}
        </Fragment>
      );
    });
  }

  private readonly _submit = this.nav.sendAndLeave(async () => {
    const { removeType, id } = this.navigationParams;
    const { reasonType, removeAll } = this.state;
    const { fault, description } = readReason(reasonType, this.state.description);
    // Checked before the request, so an incomplete form never reaches the server.
    if (fault) return toastError(fault);

    // The description is the note for the free reason and otherwise the name of the chosen row:
    // reason 2 sends 内容低俗, even if a note was typed earlier.
    const res = await AdminDeleteActionAPI({
      removeType,
      id,
      reasonType,
      description,
      removeAll: Number(removeAll),
    });
    // On failure nothing is announced or closed, so the input is still there for another try.
    if (!res.isOk) return toastFailure(res);
    // Told after the server has agreed, so that open screens do not drop something that still
    // exists. Works and posts are announced in different ways, and the type is converted because
    // it may come as a string.
    if (Number(removeType) === RemoveType.work) EventBus.fire('productChanged', { deletedId: id });
    else postDeleted(id);
    toast('删除成功！');
    // The page of the removed content lies beneath.
    this.closeScreens(2);
  });
}

const styles = StyleSheet.create({
  subject: { flexDirection: 'row', gap: 10, paddingHorizontal: pageMargin2, paddingBottom: pageMargin2 },
  picture: { width: 62, height: 62, borderRadius: 6 },
  content: { flex: 1, fontSize: 14, lineHeight: 20, color: colors.secondary },
  note: {
    height: 90,
    marginHorizontal: pageMargin2,
    paddingVertical: 8,
    borderRadius: 6,
    backgroundColor: colors.ground,
  },
  removeAll: { height: 50, gap: 10, paddingHorizontal: pageMargin2, backgroundColor: colors.white },
});
