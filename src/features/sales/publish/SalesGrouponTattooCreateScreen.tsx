/*
 * Publishes or edits a group buy, and holds a new one back while the user's quota says that a
 * limit applies. On opening, the quota is read first, then the rules are shown unless agreed to
 * before, and only then may the limit dialog appear. A press on publish compares the prices, then
 * checks the limit, then runs the common checks. The quota lives in the form's state and is read
 * again when offers change.
 */
import { StyleSheet } from 'react-native';
import { createSpecialTattoo, editSpecialTattoo } from '@/app/api/specialOffers';
import { navigation } from '@/app/navigation/navigation';
import { SpecialType } from '@/app/records/specialTattoo';
import { FIRST_ALERT_SPECIAL_TATTOO_GROUPON } from '@/app/storage/keys';
import { toastError } from '@/app/toast';
import type { Uploaded } from '@/components/listing/ListingForm';
import { colors, pageMargin2 } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, FooterAction, Text } from '@/components/uiKit';
import { getCreateSpecialTattooInfo } from '@/features/feed/publishApi';
import { QuotaDialog } from '../components/QuotaDialog';
import { grouponRefusal, isNoBargain, type Draft } from './draftRules';
import { OfferForm } from './OfferForm';

const NUMERIC = { keyboardType: 'numeric' } as const;

/** A group buy. A new one counts against the user's quota; an edit knows neither quota nor rules. */
export class SalesGrouponTattooCreateScreen extends OfferForm {
  protected override readonly specialType = SpecialType.groupBuy;
  protected override readonly rulesKey = FIRST_ALERT_SPECIAL_TATTOO_GROUPON;
  /**
   * Replaces needBackTwo, so the new offer's page gets its id alone.
   */
  protected override readonly detailParams = {};

  override onMount() {
    super.onMount();
    // Without a quota there is nothing to refresh, so an edit does not listen.
    if (this.isEdit) return;
    this.listen('changeSpecialTattoo', this._readQuota);
    this.listen('changeSpecialTattooList', this._readQuota);
  }

  override async checkRules() {
    if (this.isEdit) return;
    const res = await getCreateSpecialTattooInfo();
    // Without the quota nothing stands in the way: the server still decides.
    if (!res.isOk) return;
    // The quota has to be in the state before the rules are checked: a user who agreed earlier
    // goes straight on to onRulesAgreed, which reads it.
    await this.setAsyncState({ quota: res.data.data });
    await super.checkRules();
  }

  /**
   * Runs for an earlier agreement as well as for a fresh one, so the limit never covers the rules.
   */
  override onRulesAgreed() {
    this.stopsAtLimit();
  }

  override passesChecks() {
    // The prices come first, so a bad pair gives its toast even while a limit holds. With both
    // boxes empty the comparison is false, and the limit is looked at next.
    if (!isNoBargain(this.state)) return !this.stopsAtLimit() && super.passesChecks();
    toastError('优惠价格应低于原价');
    return false;
  }

  override refusal(draft: Draft) {
    return grouponRefusal(draft);
  }

  override send(uploaded: Uploaded) {
    const draft = { ...this.commonFields(uploaded), cost: this.state.cost };
    return this.save(draft, createSpecialTattoo, editSpecialTattoo);
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="特价纹身" />;
  }

  override renderFields() {
    // -1 stands for no known quota and hides the tip. A remainder of 0 still shows it, as 0条.
    const remain = this.state.quota?.weeklyPublicRemain ?? -1;
    return (
      <>
        {remain !== -1 && <Text style={styles.tip}>{`提示：本周您还可以发布${remain}条特价活动`}</Text>}
        {this.renderText('title', '活动名称', '如:10*10黑灰传统纹身')}
        {this.renderServiceText()}
        {this.renderPictures('上传图片')}
        {this.renderColors()}
        {this.renderText('size', '图案尺寸', '如:A4大小')}
        {this.renderText('cost', '原价收费', '价格单位:元', NUMERIC)}
        {this.renderText('price', '特惠价格', '价格单位:元', NUMERIC)}
      </>
    );
  }

  override renderFooter() {
    return <FooterAction text={this.isEdit ? '立即修改' : '立即发布'} onPress={this.publish} />;
  }

  override renderFloatViews() {
    return (
      <>
        {super.renderFloatViews()}
        <QuotaDialog
          visible={!!this.state.showLimit}
          quota={this.state.quota}
          onCancel={this._giveUp}
          onConfirm={() => navigation.push('MySaleTattooList')}
        />
      </>
    );
  }

  /** Whether a limit holds. Its dialog then shows. */
  private stopsAtLimit() {
    // A missing quota counts as no limit, so a failed request and an edit both pass. The call also
    // sets the dialog: a publicLimit of 1 opens it, 0 closes it.
    const showLimit = !!this.state.quota?.publicLimit;
    this.setState({ showLimit });
    return showLimit;
  }

  /** Another offer was changed above the form, or this one is out and the form closes. */
  private readonly _readQuota = async () => {
    // onSaved calls close before it fires changeSpecialTattoo, so the form's own success can lead
    // here, when a new quota is of no more use.
    if (this.nav.isGone) return;
    const res = await getCreateSpecialTattooInfo();
    const quota = res.isOk ? res.data.data : undefined;
    // A fresh quota can close an open limit dialog but not open one. If the request fails, the old
    // quota stays.
    if (quota) this.setState(({ showLimit }) => ({ quota, showLimit: showLimit && !!quota.publicLimit }));
  };

  private readonly _giveUp = () => {
    this.setState({ showLimit: false });
    this.close();
  };
}

const styles = StyleSheet.create({
  tip: {
    paddingVertical: 10,
    paddingHorizontal: pageMargin2,
    fontSize: 12,
    color: colors.accentDeep,
    backgroundColor: colors.accentPale,
  },
});
