import CircleCheck from 'lucide-react-native/icons/circle-check';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EventBus } from '@/app/eventBus';
import { NativeUtils } from '@/app/host/NativeUtils';
import { withProgress } from '@/app/progress';
import { toast, toastError, toastMessage } from '@/app/toast';
import type { LocalPicture } from '@/app/upload/pictures';
import { uploadPicture } from '@/app/upload/uploadPictures';
import { IdPhotoPicker } from '@/components/forms/IdPhotoPicker';
import { PromiseFooter } from '@/components/forms/PromiseFooter';
import { CityPickerDialog, type WheelAddress } from '@/components/pickers/CityPickerDialog';
import { YearPickerDialog } from '@/components/pickers/YearPickerDialog';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Arrow, CommonWithoutBottomLineNavBar, Text, Touchable, WhiteScreen } from '@/components/uiKit';
import { isIOS } from '@/platform/os';
import { getApplyForFemaleTattoo } from '../api';
import { ApplyStylePicker } from './ApplyStylePicker';

interface State {
  imageAvatar?: LocalPicture;
  region?: WheelAddress;
  styleName: string[];
  /** The year of entering the trade. */
  timeName?: number;
  promise: boolean;
  picker?: 'city' | 'style' | 'year';
}

const WARNING =
  '注：只有实名认证的女纹身师，上传本人真实头像，通过审核后才可加入女纹身师榜。若存在冒充性别，上传虚假资料等行为，将被永久取消申请资格';

/** On iOS the photo's size goes into its storage key, and the picker gives only a path. */
async function measured(photo: LocalPicture): Promise<LocalPicture> {
  if (!isIOS || photo.width) return photo;
  return { ...photo, ...(await NativeUtils.imageSize(photo.uri).catch(() => undefined)) };
}

function FormRow({
  title,
  value,
  onPress,
}: {
  title: string;
  value?: string | number;
  onPress: () => unknown;
}) {
  return (
    <Touchable style={[commonStyles.row, styles.row]} onPress={onPress}>
      <Text style={styles.title}>{title}</Text>
      <Text numberOfLines={1} style={[styles.value, !value && styles.missing]}>
        {value || '未完善'}
      </Text>
      {value ? <CircleCheck size={16} color={colors.green} /> : <Arrow color={colors.blue} />}
    </Touchable>
  );
}

/** The application to the list of female tattooists. */
export class GirlTattooApplyScreen extends WhiteScreen<'GirlTattooApply', State> {
  override getInitState(): State {
    return { styleName: [], promise: false };
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="申请加入女纹身师" />;
  }

  override renderBody() {
    const { imageAvatar, region, styleName, timeName } = this.state;
    const opens = (picker: State['picker']) => () => this.setState({ picker });
    return (
      <ScrollView>
        <Text style={styles.warning}>{WARNING}</Text>
        <View style={styles.photo}>
          <View style={[commonStyles.row, styles.caption]}>
            <Text style={styles.title}>上传真实超清头像</Text>
            <Text style={styles.hint}>（请上传未遮挡面部的正面照片）</Text>
          </View>
          <IdPhotoPicker
            label="选择头像"
            image={imageAvatar}
            addImage={(picture) => this.setState({ imageAvatar: picture })}
          />
        </View>
        <FormRow title="所在城市" value={region?.cityName} onPress={opens('city')} />
        <FormRow title="擅长风格" value={styleName.join(' ')} onPress={opens('style')} />
        <FormRow title="从业时间" value={timeName} onPress={opens('year')} />
      </ScrollView>
    );
  }

  override renderFooter() {
    const { promise } = this.state;
    return (
      <PromiseFooter
        promise={promise}
        onToggle={() => this.setState({ promise: !promise })}
        onSubmit={this._submit}
      />
    );
  }

  override renderFloatViews() {
    const pickerProps = (picker: State['picker']) => ({
      visible: this.state.picker === picker,
      onCancel: () => this.setState({ picker: undefined }),
    });
    return (
      <>
        <CityPickerDialog
          {...pickerProps('city')}
          custom={(region) => this.setState({ region, picker: undefined })}
        />
        <ApplyStylePicker {...pickerProps('style')} custom={(styleName) => this.setState({ styleName })} />
        <YearPickerDialog
          {...pickerProps('year')}
          custom={({ year }) => this.setState({ timeName: year, picker: undefined })}
        />
        {this.renderProgress()}
      </>
    );
  }

  private readonly _submit = this.nav.sendAndLeave(async () => {
    const { promise, imageAvatar, region, styleName, timeName } = this.state;
    if (!promise) return;
    if (!imageAvatar) return toastError('请选头像');
    if (!region) return toastError('请选择城市');
    if (styleName.length === 0) return toastError('请选择擅长风格');
    if (!timeName) return toastError('请选择从业时间');

    const avatar = await uploadPicture(await measured(imageAvatar), {
      onProgress: this.showProgress,
      asUrls: true,
    });
    if (!avatar) return;
    const request = getApplyForFemaleTattoo({
      city: region.cityCode,
      province: region.provinceCode,
      area: region.countyCode,
      employmentYear: timeName,
      tattooStyle: styleName.join('#'),
      avatar,
    });
    const res = await withProgress(this.showProgress, request);
    // A refusal may come with a success status.
    if (res.data.code !== 0) return toastMessage(res);
    toast('提交成功，请耐心等待审核');
    EventBus.fire('femaleTattooApplied');
    this.close();
  });
}

const styles = StyleSheet.create({
  warning: {
    paddingVertical: 10,
    paddingHorizontal: pageMargin2,
    fontSize: 12,
    lineHeight: 19,
    color: colors.red,
    backgroundColor: '#fff1f0',
  },
  photo: { gap: 14, paddingVertical: 20, paddingHorizontal: pageMargin2 },
  caption: { flexWrap: 'wrap' },
  title: { fontSize: 15, color: colors.ink },
  hint: { fontSize: 11, color: colors.muted },
  row: {
    height: 54,
    gap: 6,
    marginHorizontal: pageMargin2,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
  },
  value: { flex: 1, fontSize: 14, textAlign: 'right' },
  missing: { color: colors.blue },
});
