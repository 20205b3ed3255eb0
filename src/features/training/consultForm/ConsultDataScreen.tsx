import { createRef } from 'react';
import { navigation } from '@/app/navigation/navigation';
import { renewOwnRecord } from '@/app/ownRecord';
import { passesPhoneGate } from '@/app/phoneGate';
import { withProgress } from '@/app/progress';
import { regionName } from '@/app/regions';
import { isTattoo } from '@/app/roles';
import { toastFailure } from '@/app/toast';
import { isRegionSet } from '@/components/dropDowns/regionChoice';
import { RowInput, RowLink } from '@/components/forms/rows';
import { CityChooser } from '@/components/pickers/CityChooser';
import { Body } from '@/components/uiKit';
import { CULTIVATION_POST, putCultivation } from '../api';
import { CultivationFormScreen, FormRows } from '../components/CultivationFormScreen';
import { LEARNING_BASES, LearningBase, optionText } from '../options';
import { CultivationType, type ConsultChoices, type Place } from '../types';

interface ConsultForm extends ConsultChoices, Place {
  age: string;
  wxNum: string;
}

const FURTHER_TRAINING = {
  learningBased: LearningBase.tattooist,
  learningBasedStr: optionText(LEARNING_BASES, LearningBase.tattooist),
};

/** A learner says who they are and when they want to learn. */
export class ConsultDataScreen extends CultivationFormScreen<'ConsultData', ConsultForm> {
  private readonly cityChooser = createRef<CityChooser>();

  override getInitState() {
    const { province, city } = this.ownerInfo;
    const base = isTattoo(this.ownerInfo) && FURTHER_TRAINING;
    return { form: { age: '', wxNum: '', province, city, ...base }, isNext: false };
  }

  override onMount() {
    this.listenOnTop('ConsultDataEdit', this.change);
  }

  override getHeaderProps() {
    return { title: '学纹身咨询', bottomLine: true };
  }

  override renderBody() {
    const { age, gradeStr = '', city, learningTimeStr = '', learningBasedStr = '', wxNum } = this.state.form;
    const hasFixedBase = isTattoo(this.ownerInfo);
    return (
      <Body automaticallyAdjustKeyboardInsets>
        <FormRows>
          <RowInput
            label="年龄"
            placeholder="请填写你的年龄"
            keyboardType="number-pad"
            value={age}
            onChangeText={(text) => this.change({ age: text })}
          />
          <RowLink
            label="学历"
            value={gradeStr}
            placeholder="请选择你的学历"
            onPress={() => navigation.push('ChooseEducation')}
          />
          <RowLink
            label="所在城市"
            value={regionName(city)}
            placeholder="请选择你所在的城市"
            onPress={() => this.cityChooser.current?.open()}
          />
          <RowLink
            label="什么时候学"
            value={learningTimeStr}
            placeholder="请选择学习时间"
            onPress={() => navigation.push('StudyTime')}
          />
          <RowLink
            label="是否有基础"
            value={learningBasedStr}
            placeholder="选择你的基础"
            noArrow={hasFixedBase}
            onPress={hasFixedBase ? undefined : () => navigation.push('ChooseBase')}
          />
          <RowInput
            label="微信号"
            placeholder="填写微信方便纹身师联系到您"
            autoCapitalize="none"
            value={wxNum}
            onChangeText={(text) => this.change({ wxNum: text })}
          />
        </FormRows>
      </Body>
    );
  }

  override renderFloatViews() {
    return (
      <>
        <CityChooser
          ref={this.cityChooser}
          home={this.ownerInfo}
          onChoose={({ provinceCode, cityCode }) => this.change({ province: provinceCode, city: cityCode })}
        />
        {this.renderProgress()}
      </>
    );
  }

  protected isComplete({ age, gradeStr, city, learningTimeStr, learningBasedStr, wxNum }: ConsultForm) {
    return [age, gradeStr, isRegionSet(city), learningTimeStr, learningBasedStr, wxNum].every(Boolean);
  }

  protected async publish() {
    if (!(await passesPhoneGate(this.nav)) || !this.state.isNext) return;
    const fields = { cultivationType: CultivationType.consultation, ...this.state.form };
    const res = await withProgress(this.showProgress, putCultivation(CULTIVATION_POST, fields), '正在上传');
    if (!res.isOk) return toastFailure(res);
    this.isSpent = true;
    void renewOwnRecord();
    this.nav.push('ReleaseSuccess');
  }
}
