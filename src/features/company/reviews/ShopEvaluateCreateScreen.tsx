import { StyleSheet, View } from 'react-native';
import { postCompanyAssessmentAPI } from '@/app/api/companyAssessments';
import type { Clerk } from '@/app/api/companyTeam';
import { EventBus } from '@/app/eventBus';
import { isPickedFor } from '@/app/host/lastPick';
import { pickPictures } from '@/app/host/pickedPaths';
import { withoutIndex } from '@/app/lists';
import { navigation } from '@/app/navigation/navigation';
import { withProgress } from '@/app/progress';
import { toast, toastError, toastMessage } from '@/app/toast';
import { asLocalPicture, MAX_PICTURES, type PictureEntry } from '@/app/upload/pictures';
import { uploadPictures } from '@/app/upload/uploadPictures';
import { BadgeLabel } from '@/assets/badges/BadgeLabel';
import { PictureGrid } from '@/components/forms/PictureGrid';
import { RowLink } from '@/components/forms/rows';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Body, Divider, NameLines, NavBar, ParagraphInput } from '@/components/uiKit';
import { ShopLogo } from '../components/ShopLogo';
import { districtLine, isCertified } from '../shopRules';
import { MarkLine } from './MarkLine';
import { ASPECTS } from './reviewScale';
import { ShopHomeScreen, type LoadedShop } from './ShopHomeScreen';

const NO_MARKS = { totalAssessment: 0, effectAssessment: 0, environmentAssessment: 0, serviceAssessment: 0 };

type Marks = typeof NO_MARKS;

interface State extends LoadedShop {
  marks: Marks;
  content: string;
  image_urls: PictureEntry[];
  choicePeople?: Clerk;
}

export class ShopEvaluateCreateScreen extends ShopHomeScreen<'ShopEvaluateCreate', State> {
  override getInitState(): State {
    return { marks: NO_MARKS, content: '', image_urls: [] };
  }

  override onMount() {
    super.onMount();
    this.listen('imagePicker', (picked) => isPickedFor(this.nav) && this._addPictures(picked));
    this.listenOnTop('choicePeople', (choice) => this.setState({ choicePeople: choice?.choiceInfo }));
  }

  override getHeaderProps() {
    return {
      title: '评价店铺',
      back: true,
      customRight: '发布',
      rightStyle: styles.publish,
      rightEvent: this._submit,
    };
  }

  override renderBody() {
    const { company, clerks = [], content, image_urls, choicePeople } = this.state;
    if (!company) return null;
    return (
      <Body automaticallyAdjustKeyboardInsets contentContainerStyle={styles.page}>
        <View style={[commonStyles.row, styles.shop]}>
          <ShopLogo source={company.logo} size={46} />
          <NameLines name={company.name} note={districtLine(company)}>
            {isCertified(company) && (
              <BadgeLabel
                kind={company.company_sign ? 'signedShop' : 'shopApproval'}
                height={16}
                style={styles.badge}
              />
            )}
          </NameLines>
        </View>
        <View style={styles.marks}>
          <MarkLine stars label="总体" {...this.markProps('totalAssessment')} />
          <Divider style={styles.rule} />
          {ASPECTS.map(({ label, field }) => (
            <MarkLine key={field} label={label} {...this.markProps(field)} />
          ))}
        </View>
        <ParagraphInput
          placeholder="请在此写下您的评价"
          value={content}
          style={styles.input}
          onChangeText={(text) => this.setState({ content: text })}
        />
        <PictureGrid
          images={image_urls}
          imgDivider={3}
          style={styles.pictures}
          onAdd={this._onImagePress}
          onDelete={(index) => this.setState({ image_urls: withoutIndex(image_urls, index) })}
        />
        <Divider inset={pageMargin2} />
        <RowLink
          label="选择纹身师"
          value={choicePeople ? `纹身师：${choicePeople.nickname ?? ''}` : ''}
          placeholder={`${clerks.length}位可选纹身师`}
          onPress={() => navigation.push('ShopCommentChoicePeople', { companyId: this.companyId })}
        />
      </Body>
    );
  }

  override renderFloatViews() {
    return this.renderProgress();
  }

  protected get companyId() {
    return this.navigationParams.company?.companyId ?? '';
  }

  private markProps(field: keyof Marks) {
    return {
      mark: this.state.marks[field],
      onChange: (mark: number) => this.setState(({ marks }) => ({ marks: { ...marks, [field]: mark } })),
    };
  }

  private readonly _addPictures = (picked: PictureEntry[] = []) =>
    this.setState(({ image_urls }) => ({
      image_urls: [...image_urls, ...picked.map(asLocalPicture)].slice(0, MAX_PICTURES),
    }));

  private readonly _onImagePress = async () =>
    this._addPictures(await pickPictures(MAX_PICTURES - this.state.image_urls.length));

  private readonly _submit = this.nav.sendAndLeave(async () => {
    const { marks, content, image_urls, choicePeople } = this.state;
    if (Object.values(marks).includes(0)) return toastError('请完成评价！');
    if (!content) return toastError('请填写文字！');
    if (!choicePeople) return toastError('请选择纹身师！');

    const upload = { asUrls: true, formPost: true, onProgress: this.showProgress };
    const urls = image_urls.length > 0 ? await uploadPictures(image_urls, upload) : [];
    if (!urls) return;
    const request = postCompanyAssessmentAPI({
      image_urls: JSON.stringify(urls),
      content,
      companyId: this.companyId,
      atUserIds: JSON.stringify([choicePeople.userId]),
      ...marks,
    });
    const res = await withProgress(this.showProgress, request);
    if (!res.isOk) return toastMessage(res);
    toast('提交成功');
    EventBus.fire('postCompanyAssessment', this.companyId);
    this.close(false);
  });
}

const styles = StyleSheet.create({
  publish: { color: colors.accent },
  page: { paddingBottom: NavBar.IphoneXTH },
  shop: { gap: 12, padding: pageMargin2 },
  badge: { marginLeft: 6 },
  marks: { paddingHorizontal: pageMargin2 },
  rule: { marginVertical: 6 },
  input: {
    height: 150,
    margin: pageMargin2,
    padding: 12,
    borderRadius: 8,
    lineHeight: 21,
    backgroundColor: colors.ground,
  },
  pictures: { marginHorizontal: pageMargin2, marginBottom: pageMargin2 },
});
