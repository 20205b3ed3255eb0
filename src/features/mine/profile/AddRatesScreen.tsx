/*
 * Edits a price sheet made of a text and pictures, then saves it. The sheet arrives as JSON in the
 * route parameters and fills the initial state. Text input and picture changes both go through
 * `_change`, which decides whether saving is allowed. The inherited form runs the submission and
 * calls the hooks overridden here for the check, the request, the data and the success. After
 * saving, two events tell other screens before this one closes.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { addRatesAPI, type TattooQuotation } from '@/app/api/profile';
import { EventBus } from '@/app/eventBus';
import { parseJson } from '@/app/json';
import type { PictureEntry } from '@/app/upload/pictures';
import { BarPill } from '@/components/bars/BarPill';
import { CountedInput } from '@/components/inputs/CountedInput';
import { PublishFormScreen } from '@/components/screens/PublishFormScreen';
import { colors, pageMargin2 } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, Text } from '@/components/uiKit';
import { RatesImageGrid } from './RatesImageGrid';

interface State {
  description: string;
  imagePathList: PictureEntry[];
  /** False until something has changed, so that a sheet is not saved again as it was. */
  canPublish: boolean;
}

/** The editor of a tattooist's price sheet. */
export class AddRatesScreen extends PublishFormScreen<'AddRates', State> {
  /**
   * Without a sheet both fields start empty. `canPublish` starts false even for a filled sheet, so
   * opening it and pressing save sends nothing.
   */
  override getInitState(): State {
    const sheet = parseJson<TattooQuotation>(this.navigationParams.tattooQuotation);
    return { description: sheet?.content ?? '', imagePathList: sheet?.image_urls ?? [], canPublish: false };
  }

  /**
   * The text stays as it is; the call is there to work out `canPublish` again from the pictures
   * now held.
   */
  override imageChanged() {
    this._change(this.state.description);
  }

  /**
   * One flag covers both refusals, an untouched sheet and one that has been emptied.
   */
  override _validateData() {
    return this.state.canPublish;
  }

  override _getSubmitApi() {
    return addRatesAPI;
  }

  /**
   * Cleared text becomes undefined and so drops out of the JSON body: a sheet with one picture is
   * sent as `image_urls` alone.
   */
  override _getSubmitData(images?: string[]): TattooQuotation {
    return { content: this.state.description || undefined, image_urls: images };
  }

  override _submitSuccess() {
    // Built by the same method as the request, so the sheet announced to other screens has the
    // same form as the one sent.
    const tattooQuotation = this._getSubmitData(this.sentPictures);
    // `UserSettingScreen` merges this sheet into what it shows at once, and the second event makes
    // it reload the record.
    EventBus.fire('ownInfoEdited', { storeInfo: { tattooQuotation } });
    EventBus.fire('userInfoChange');
    this.close();
  }

  override rootStyle() {
    return styles.page;
  }

  /**
   * The pill follows the same flag as `_validateData`, so its look and the effect of pressing it
   * agree.
   */
  override renderHeader() {
    return (
      <CommonWithoutBottomLineNavBar
        back
        renderRightView={() => <BarPill text="保存" active={Boolean(this.state.canPublish)} />}
        rightEvent={this.confirm}
      />
    );
  }

  override renderBody() {
    return (
      <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled">
        <Text style={styles.tip}>
          提示：可通过现有收费标准换算为按小时收费，或者以纹身的部位图案大小收取费用，也可直接上传价格表哦～
        </Text>
        <View style={styles.form}>
          <View>
            <Text style={styles.title}>请填写您的收费标准</Text>
            <Text style={styles.note}>合理安排价格，更容易接单哦～</Text>
          </View>
          <CountedInput
            value={this.state.description}
            placeholder="请详细描述你的收费标准......"
            onChangeText={this._change}
          />
          <RatesImageGrid ref={this.imgPicker} images={this.state.imagePathList} />
        </View>
      </ScrollView>
    );
  }

  /**
   * Either part is enough: cleared text with one picture can be saved, cleared text with none
   * cannot. The arrow function keeps `this` when the input calls it as a handler.
   */
  private readonly _change = (description: string) =>
    this.setState({ description, canPublish: description !== '' || this.pictures.length > 0 });
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  tip: {
    paddingHorizontal: pageMargin2,
    paddingVertical: 10,
    fontSize: 12,
    lineHeight: 18,
    color: colors.accentDeep,
    backgroundColor: colors.accentPale,
  },
  form: { gap: 16, paddingHorizontal: pageMargin2, paddingVertical: 22 },
  title: { fontSize: 21, fontWeight: 'bold', color: colors.ink },
  note: { marginTop: 6, fontSize: 13, color: colors.muted },
});
