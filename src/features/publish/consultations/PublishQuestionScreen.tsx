import { createRef } from 'react';
import { StyleSheet } from 'react-native';
import { getQuestionRecommendTattooersAPI } from '@/app/api/consultations';
import { navigation } from '@/app/navigation/navigation';
import { renewOwnRecord } from '@/app/ownRecord';
import { withProgress } from '@/app/progress';
import { regionName } from '@/app/regions';
import { toastError } from '@/app/toast';
import { FormBody } from '@/components/forms/FormBody';
import { RowInput, RowLink } from '@/components/forms/rows';
import { CityChooser } from '@/components/pickers/CityChooser';
import { pageMargin2 } from '@/components/styles';
import { Divider, EventBus, Input, Text } from '@/components/uiKit';
import { PublishHeaderFormScreen } from '../PublishHeaderFormScreen';
import { AgeQuestion, UnderAgeNotice } from './ageDialogs';
import { consultationDraft, firstMissing, type ConsultationForm } from './consultationForm';
import { RecommendTattooersDialog, type Recommendation } from './RecommendTattooersDialog';

interface State extends ConsultationForm {
  /** Asked at every opening; neither stored nor sent. */
  isAdult?: boolean;
  /** There once the consultation is published. */
  recommendTattooers?: Recommendation[];
}

export class PublishQuestionScreen extends PublishHeaderFormScreen<'PublishQuestion', State> {
  private readonly cityChooser = createRef<CityChooser>();

  override getInitState() {
    return { region: this.ownerInfo.city, intentionalTime: '', desc: '', position: '', wxnum: '' };
  }

  override onMount() {
    this.listenOnTop('intentionalTime', (intentionalTime) => this.setState({ intentionalTime }));
  }

  override _validateData() {
    const request = firstMissing(this.state);
    if (request) toastError(request);
    return !request;
  }

  override _getSubmitData(images?: string[]) {
    return consultationDraft(this.state, images);
  }

  override async _submitSuccess() {
    EventBus.fire('publishQuestion');
    void renewOwnRecord();
    const res = await withProgress(this.showProgress, getQuestionRecommendTattooersAPI(this.state.region));
    // Even without recommendations the dialog must show, or the user would publish again.
    this.setState({ recommendTattooers: (res.isOk && res.data.data) || [] });
  }

  override renderBody() {
    const { region, intentionalTime, desc, position, wxnum } = this.state;
    const line = <Divider inset={pageMargin2} />;
    return (
      <FormBody>
        <RowLink
          label="所在城市"
          value={regionName(region)}
          onPress={() => this.cityChooser.current?.open()}
        />
        {line}
        <RowLink
          label="意向时间"
          value={intentionalTime}
          placeholder="请选择"
          onPress={() => navigation.push('ChooseQuestionFeedTime')}
        />
        {line}
        <RowInput
          label="纹身部位"
          placeholder="如：手臂、背部、腿部等"
          maxLength={50}
          value={position}
          onChangeText={(text) => this.setState({ position: text })}
        />
        {line}
        <Text style={styles.label}>想纹什么</Text>
        <Input
          multiline
          numberOfLines={4}
          accessibilityLabel="想纹什么"
          placeholder="填写想纹的图案或者其他要求"
          maxLength={200}
          value={desc}
          style={styles.wish}
          onChangeText={(text) => this.setState({ desc: text })}
        />
        {line}
        <RowInput
          label="微信号码"
          placeholder="填写微信方便纹身师联系您"
          maxLength={50}
          value={wxnum}
          onChangeText={(text) => this.setState({ wxnum: text })}
        />
        {line}
        {this._getPicPicker('添加您想纹的图片（选填）')}
      </FormBody>
    );
  }

  override renderFloatViews() {
    const { region, isAdult, recommendTattooers } = this.state;
    return (
      <>
        {super.renderFloatViews()}
        <RecommendTattooersDialog
          visible={!!recommendTattooers}
          recommendTattooers={recommendTattooers ?? []}
          region={region}
        />
        <CityChooser
          ref={this.cityChooser}
          home={this.ownerInfo}
          onChoose={({ cityCode }) => this.setState({ region: cityCode })}
        />
        <AgeQuestion
          visible={isAdult === undefined}
          onAnswer={(answer) => this.setState({ isAdult: answer })}
        />
        <UnderAgeNotice visible={isAdult === false} knowAction={this.nav.close} />
      </>
    );
  }

  protected override get canPublish() {
    return !firstMissing(this.state);
  }
}

const styles = StyleSheet.create({
  label: { marginTop: pageMargin2, marginLeft: pageMargin2, fontSize: 15 },
  wish: { height: 104, paddingHorizontal: pageMargin2, paddingVertical: 10, lineHeight: 21 },
});
