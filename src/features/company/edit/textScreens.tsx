/*
 * Three screens, each editing one text of the user's own shop, share an abstract base that holds
 * the field, the save button and the order of saving. A subclass adds the starting text from its
 * navigation params, the body, and an `editor` with the wording, the request and the event to
 * fire. A press on save checks the text, sends it, and only after an accepted answer fires the
 * event and closes the screen. The event carries the new text, so a screen underneath can show it
 * before its own reload has finished.
 */
import { StyleSheet, View } from 'react-native';
import { postCompanyPhoneAPI, putCompanyWxServiceAPI } from '@/app/api/company';
import { EventBus } from '@/app/eventBus';
import type { ApiResponse } from '@/app/http/response';
import type { RouteName } from '@/app/navigation/routeParams';
import type { Id } from '@/app/records/common';
import { toastError, toastFailure } from '@/app/toast';
import { RowInput } from '@/components/forms/rows';
import { CountedInput } from '@/components/inputs/CountedInput';
import { colors, pageMargin2 } from '@/components/styles';
import { Divider, Input, Text } from '@/components/uiKit';
import { PHONE_INPUT } from '@/components/widgets/Input';
import { pugCompanyFaith } from '../api';
import { LinedScreen } from '../components/LinedScreen';

interface Editor {
  title: string;
  emptyText: string;
  save(companyId: Id, text: string): Promise<ApiResponse>;
  tell(text: string): void;
}

/** Changes one text of the user's own shop. */
abstract class ShopTextScreen<Route extends RouteName> extends LinedScreen<Route, { text: string }> {
  protected abstract readonly editor: Editor;

  override getHeaderProps() {
    return {
      title: this.editor.title,
      rightTitle: '保存',
      rightTitleStyle: styles.save,
      rightEvent: this._save,
    };
  }

  protected get field() {
    return { value: this.state.text, onChangeText: (text: string) => this.setState({ text }) };
  }

  private readonly _save = this.nav.sendAndLeave(async () => {
    // Taken out of the editor like this, `save` and `tell` run without a `this`, so an
    // implementation must not rely on one. The editor is read here and not earlier because a
    // subclass sets its field only after the base has set `_save`.
    const { emptyText, save, tell } = this.editor;
    if (!this.state.text) return toastError(emptyText);
    const res = await save(this.ownerInfo.companyId ?? '', this.state.text);
    // A refusal keeps the screen open with the typed text still in state, so the user can correct
    // it and save again.
    if (!res.isOk) return toastFailure(res);
    tell(this.state.text);
    this.close();
  });
}

export class EditCompanyDesScreen extends ShopTextScreen<'EditCompanyDes'> {
  protected readonly editor: Editor = {
    title: '店铺简介',
    emptyText: '请输入店铺简介',
    save: (companyId, faith) => pugCompanyFaith({ faith, companyId }),
    // Two listeners need this: RNShopScreen reloads on the first event, while CompanyManagerScreen
    // merges the payload of the second into its shop. The payload key must therefore be the
    // record's own field name.
    tell(faith) {
      EventBus.fire('changeCompanyFaith');
      EventBus.fire('changeMessage', { faith });
    },
  };

  override getInitState() {
    return { text: this.navigationParams.faith ?? '' };
  }

  override renderBody() {
    return (
      <View style={styles.form}>
        <CountedInput limit={200} isLenient placeholder="请输入店铺简介" {...this.field} />
        <Divider />
        <Text style={styles.hint}>小提示：介绍你的店铺，会吸引更多人哦</Text>
      </View>
    );
  }
}

export class EditWxScreen extends ShopTextScreen<'EditWx'> {
  protected readonly editor: Editor = {
    title: '设置微信',
    emptyText: '您没有填写微信号',
    save: putCompanyWxServiceAPI,
    tell: (companyWxNum) => EventBus.fire('changeMessage', { companyWxNum }),
  };

  override getInitState() {
    // The fallback sits inside `String`, since a missing value would otherwise become the text
    // "undefined".
    return { text: String(this.navigationParams.wx ?? '') };
  }

  override renderBody() {
    return (
      <View style={styles.form}>
        <Text style={styles.label}>请输入常用微信号</Text>
        <Input placeholder="请输入微信号" autoCapitalize="none" style={styles.input} {...this.field} />
        <Text style={styles.hint}>小提示：设置微信，让更多纹身爱好者快速联系你</Text>
      </View>
    );
  }
}

export class EditCompanyPhoneScreen extends ShopTextScreen<'EditCompanyPhone'> {
  protected readonly editor: Editor = {
    title: '设置电话',
    emptyText: '请填写客服手机',
    save: postCompanyPhoneAPI,
    tell: (phoneNum) => EventBus.fire('changeCompanyPhone', { phoneNum }),
  };

  override getInitState() {
    return { text: String(this.navigationParams.phoneNumber ?? '') };
  }

  /**
   * The shared field is spread last, so its value and handler win over any that `PHONE_INPUT`
   * might set.
   */
  override renderBody() {
    return (
      <>
        <RowInput label="客服手机" placeholder="接受咨询的号码" {...PHONE_INPUT} {...this.field} />
        <Divider inset={pageMargin2} />
      </>
    );
  }
}

const styles = StyleSheet.create({
  save: { color: colors.accent },
  form: { gap: 14, padding: pageMargin2 },
  label: { marginTop: 6, fontSize: 15, fontWeight: '600', color: colors.ink },
  input: { height: 46, borderRadius: 8, fontSize: 15, backgroundColor: colors.ground },
  hint: { fontSize: 12, color: colors.muted },
});
