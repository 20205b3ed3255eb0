import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { getSalesDetail, type OfferDraft } from '@/app/api/specialOffers';
import { isReplyLost, localSuccess } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import type { SpecialTattoo, SpecialTattooQuota } from '@/app/records/specialTattoo';
import { hasSeen, markSeen } from '@/app/storage/seenMarks';
import { FormBody } from '@/components/forms/FormBody';
import { ListingForm, type Saved, type Uploaded } from '@/components/listing/ListingForm';
import { LoadFailure, StateText } from '@/components/screens/LoadStates';
import { colors } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, EventBus, NavBar } from '@/components/uiKit';
import type { InputProps } from '@/components/widgets/Input';
import { getMySpecialTattooListAPI } from '@/features/feed/publishApi';
import { kindName, type formOf } from '../kinds';
import { COLORS, draftOf, type Choice, type Draft, type TextField } from './draftRules';
import { ChoiceRow, Field, TextBox } from './formParts';
import { SpecialTattooRulesDialog } from './SpecialTattooRulesDialog';

export interface FormState extends Draft {
  /** Of the offer that is edited, until it is here. */
  loading?: 'running' | 'failed';
  showRules?: boolean;
  /** Only the group buy's form reads the quota, and shows its limit. */
  quota?: SpecialTattooQuota;
  showLimit?: boolean;
}

/** Publishes an offer of one kind, or edits the one that `_id` names. */
export abstract class OfferForm extends ListingForm<ReturnType<typeof formOf>, FormState> {
  protected abstract readonly specialType: number;

  /** With the user's id, the key of the mark that they have agreed to the rules. */
  protected abstract readonly rulesKey: string;

  /** What the new offer's page is opened with, besides its id. */
  protected readonly detailParams: { needBackTwo?: boolean } = { needBackTwo: true };

  /** The pictures of what went out without an answer. Each upload has an address of its own. */
  private unanswered = '';

  abstract renderFields(): ReactNode;

  override getInitState(): FormState {
    return draftOf({ colorType: 1, color: '黑灰' });
  }

  override onMount() {
    super.onMount();
    if (this.offerId) void this._load();
    void this.checkRules();
  }

  /** Nobody uses the form without having agreed. */
  async checkRules() {
    if (await hasSeen(this.ownRulesKey)) this.onRulesAgreed();
    else this.setState({ showRules: true });
  }

  onRulesAgreed() {}

  override passesChecks() {
    return !this.state.loading && super.passesChecks();
  }

  override onSaved(newId?: string) {
    this.close(
      this.isEdit,
      () => newId && navigation.push('SalesDetail', { _id: newId, ...this.detailParams }),
    );
    EventBus.fire('changeSpecialTattoo');
  }

  override rootStyle() {
    return styles.page;
  }

  override renderHeader() {
    return (
      <CommonWithoutBottomLineNavBar
        back
        title={kindName(this.specialType)}
        rightTitle={this.isEdit ? '修改' : '发布'}
        rightTitleStyle={styles.submit}
        rightEvent={this.publish}
      />
    );
  }

  override renderBody() {
    const { loading } = this.state;
    if (loading === 'failed') return <LoadFailure onRetry={this._load} />;
    if (loading) return <StateText>加载中...</StateText>;
    return <FormBody contentContainerStyle={styles.fields}>{this.renderFields()}</FormBody>;
  }

  override renderFloatViews() {
    return (
      <>
        {this.renderProgress()}
        <SpecialTattooRulesDialog
          visible={!!this.state.showRules}
          onCancel={this.nav.close}
          custom={this._agree}
        />
      </>
    );
  }

  protected get offerId() {
    return this.navigationParams._id;
  }

  protected override get isEdit() {
    return !!this.offerId;
  }

  /** What every kind sends. */
  protected commonFields({ pictures }: Uploaded): OfferDraft {
    const { title, content, colorType, color, size, price } = this.state;
    const image_urls = JSON.stringify(pictures);
    return { specialType: this.specialType, image_urls, title, content, colorType, color, size, price };
  }

  /** A new offer that is on sale although its reply was lost is edited: the form may have changed since. */
  protected async save<Sent extends OfferDraft>(
    draft: Sent,
    create: (draft: Sent) => Promise<Saved>,
    edit: (_id: string, draft: Sent) => Promise<Saved>,
  ): Promise<Saved> {
    let _id = this.offerId;
    if (!_id && this.unanswered) {
      const own = await getMySpecialTattooListAPI();
      if (!own.isOk) return own;
      const isSent = ({ image_urls: [cover] = [] }: SpecialTattoo) =>
        cover && this.unanswered.includes(cover);
      _id = own.data.data?.list?.find(isSent)?._id;
    }
    const res = await (_id ? edit(_id, draft) : create(draft));
    if (isReplyLost(res)) this.unanswered += draft.image_urls;
    // The reply to an edit need not name the offer, whose page opens next.
    return res.isOk && _id ? localSuccess({ _id }) : res;
  }

  protected renderPictures(label: string) {
    return <Field label={label}>{this.renderPictureGrid()}</Field>;
  }

  protected renderText(name: TextField, label: string, placeholder: string, input?: InputProps) {
    return (
      <TextBox
        label={label}
        placeholder={placeholder}
        isLong={name === 'content'}
        value={this.state[name]}
        onChangeText={(text) => void this.setAsyncState({ [name]: text })}
        {...input}
      />
    );
  }

  protected renderServiceText() {
    return this.renderText('content', '服务说明', '请填写优惠细节和预约要求等，不能在此填写联系方式');
  }

  /** A press sets the field and its code, such as `size` and `sizeType`. */
  protected renderChoice(name: 'color' | 'size' | 'price', label: string, choices: Choice[], aside?: string) {
    const codeName = `${name}Type` as const;
    return (
      <Field label={label} aside={aside}>
        <ChoiceRow
          choices={choices}
          chosen={this.state[codeName]}
          onChoose={({ code, value }) => this.setAsyncState({ [codeName]: code, [name]: value })}
        />
      </Field>
    );
  }

  protected renderColors() {
    return this.renderChoice('color', '图案颜色', COLORS);
  }

  private get ownRulesKey() {
    return `${this.rulesKey}${this.ownerInfo.userId ?? ''}`;
  }

  private readonly _load = async () => {
    this.setState({ loading: 'running' });
    const res = await getSalesDetail(this.offerId ?? '');
    const offer = res.isOk ? res.data.data : undefined;
    if (offer) this.setState({ ...draftOf(offer), loading: undefined });
    else this.setState({ loading: 'failed' });
  };

  private readonly _agree = () => {
    markSeen(this.ownRulesKey);
    this.setState({ showRules: false });
    this.onRulesAgreed();
  };
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  submit: { fontSize: 15, color: colors.accent },
  fields: { paddingBottom: 30 + NavBar.IphoneXTH },
});
