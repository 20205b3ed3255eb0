/*
 * Collects the details of a second-hand item and publishes them as a feed post. The fields live in
 * the state as strings, next to the pictures that the base form keeps in imagePathList. Confirming
 * leads through _validateData and _getSubmitData, both of which leave the rules to the content
 * module, and on to _submitSuccess, which closes the screen and shows the result in a list. A user
 * without real-name approval meets a dialog over the form.
 */
import { createRef } from 'react';
import { StyleSheet } from 'react-native';
import { EventBus } from '@/app/eventBus';
import { navigation } from '@/app/navigation/navigation';
import { toastError } from '@/app/toast';
import { NameApproveDialog } from '@/components/approval/NameApproveDialog';
import { FormBody } from '@/components/forms/FormBody';
import { RowInput, RowLink, RowTextArea } from '@/components/forms/rows';
import { getIphoneXBottomHeight, isIphoneX } from '@/components/metrics';
import { RegionPickerDialog, type CityChoice } from '@/components/pickers/regionDialogs';
import { PublishFormScreen } from '@/components/screens/PublishFormScreen';
import { colors } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, PillButton } from '@/components/uiKit';
import { PHONE_INPUT } from '@/components/widgets/Input';
import { FormBlock } from '../components/FormBlock';
import { secondHandFeed, secondHandProblem, type SecondHandFields } from './content';

export class PublishSecondHandScreen extends PublishFormScreen<'PublishSecondHand', SecondHandFields> {
  private readonly cityPicker = createRef<RegionPickerDialog>();

  /**
   * Every field starts as an empty string, so that the inputs are controlled from the first render
   * and an untouched field reads the same as a cleared one.
   */
  override getInitState() {
    return {
      cityCode: '',
      cityName: '',
      productName: '',
      buyTime: '',
      buyPrice: '',
      transferPrice: '',
      otherDesc: '',
      phoneNum: '',
      wxNum: '',
    };
  }

  /**
   * The pictures are not among the fields, so their number is passed separately. The first
   * argument is the whole state, and the returned problem doubles as the message: no problem means
   * the form may be sent.
   */
  override _validateData() {
    const problem = secondHandProblem(this.state, this.state.imagePathList.length);
    toastError(problem);
    return !problem;
  }

  override _getSubmitData(images?: string[]) {
    return secondHandFeed(this.state, images);
  }

  /**
   * With needFire a list is already open beneath, so the event tells it to reload and the callback
   * pushes nothing. Without it no event is fired, and the callback given to close opens the list.
   */
  override _submitSuccess() {
    const { needFire } = this.navigationParams;
    this.close(true, () => !needFire && navigation.push('secondHand'));
    if (needFire) EventBus.fire('addSecondHand');
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="发布闲置" />;
  }

  override renderBody() {
    // Shared by the short inputs, so that they keep the same limit and alignment. The contact rows
    // take the same styles but raise the limit from 20 to 30 characters.
    const line = { maxLength: 20, style: styles.input, labelStyle: styles.label };
    const contact = { ...line, maxLength: 30 };
    // The order of the spreads matters in the phone row: contact comes after PHONE_INPUT, so its
    // limit of 30 wins over any limit set there, and bind comes last.
    return (
      <FormBody contentContainerStyle={styles.rows}>
        <FormBlock>
          <RowLink
            label="所在城市"
            value={this.state.cityName}
            placeholder="请选择所在城市"
            valueStyle={styles.city}
            onPress={this._pickCity}
          />
          <RowInput label="产品名称" placeholder="请输入产品名称" {...line} {...this.bind('productName')} />
          <RowInput label="购买时间" placeholder="请输入购买时间" {...line} {...this.bind('buyTime')} />
          <RowInput label="购买价格" placeholder="请输入购买时的价格" {...line} {...this.bind('buyPrice')} />
          <RowInput label="转让价格" placeholder="请输入转让价格" {...line} {...this.bind('transferPrice')} />
          <RowTextArea
            label="其他说明"
            placeholder="请填写产品说明、新旧程度、转让原因等"
            maxLength={200}
            {...this.bind('otherDesc')}
          />
        </FormBlock>
        <FormBlock>
          <RowInput
            label="手机"
            placeholder="输入手机号"
            {...PHONE_INPUT}
            {...contact}
            {...this.bind('phoneNum')}
          />
          <RowInput
            label="微信"
            placeholder="选填"
            autoCapitalize="none"
            {...contact}
            {...this.bind('wxNum')}
          />
          {this._getPicPicker('上传宝贝照片、购买证明、身份证明等')}
        </FormBlock>
      </FormBody>
    );
  }

  /**
   * The publish button floats over the form instead of scrolling with it. Cancelling the approval
   * dialog closes the whole screen, since its visibility hangs on ownerInfo.v alone and no state
   * here could hide it.
   */
  override renderFloatViews() {
    return (
      <>
        <PillButton
          floating
          text="发布"
          height={44}
          color={colors.ink}
          style={styles.publish}
          onPress={this.confirm}
        />
        <RegionPickerDialog ref={this.cityPicker} title="地区选择" onAddressSelected={this._cityPicked} />
        <NameApproveDialog
          // A yearly review that is due does not count here.
          visible={this.ownerInfo.v !== 1}
          title={'为保障交易安全\n通过实名认证才可发布信息'}
          onCancel={this.nav.close}
        />
        {this.renderProgress()}
      </>
    );
  }

  /**
   * The current choice is handed over before the picker is toggled, so that it opens with that
   * city. On the first visit both code and name are still empty strings.
   */
  private readonly _pickCity = () => {
    const { cityCode: code, cityName: name } = this.state;
    this.cityPicker.current?.setData(undefined, { code, name });
    this.cityPicker.current?.toggle();
  };

  /**
   * Code and name are set in one step, so the name shown in the row always belongs to the stored
   * code.
   */
  private readonly _cityPicked = ({ city }: CityChoice) =>
    this.setState({ cityCode: city.code, cityName: city.name });

  /**
   * Ties an input to one field: bind('buyTime') gives the value of state.buyTime and a handler
   * that writes only { buyTime: text }. The names must match the keys of SecondHandFields, which
   * the parameter type enforces.
   */
  private bind(field: keyof SecondHandFields) {
    return {
      value: this.state[field],
      onChangeText: (text: string) => this.setAsyncState({ [field]: text }),
    };
  }
}

/**
 * The 200 of padding under the rows lets the last of them scroll clear of the floating button,
 * which is 44 high and sits at least 26 above the bottom edge.
 */
const styles = StyleSheet.create({
  rows: { paddingBottom: 200 },
  // Four characters, so that all inputs line up.
  label: { minWidth: 60 },
  input: { paddingLeft: 20, textAlign: 'left' },
  city: { marginLeft: 16, textAlign: 'left' },
  publish: {
    position: 'absolute',
    left: 23,
    right: 23,
    bottom: 26 + (isIphoneX() ? getIphoneXBottomHeight() : 0),
  },
});
