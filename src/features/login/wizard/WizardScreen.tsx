import { createRef, type ReactNode } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import type { ProfileChanges } from '@/app/api/profile';
import { topicClassifyApi } from '@/app/api/topics';
import type { LocationInfo } from '@/app/host/modules/location';
import { isPickedFor } from '@/app/host/lastPick';
import { pickCroppedPicture } from '@/app/host/pickedPaths';
import type { RouteName } from '@/app/navigation/routeParams';
import type { TopicClassify } from '@/app/records/topic';
import { getLocatedPlace } from '@/app/regions';
import { toast, toastError } from '@/app/toast';
import { asLocalPicture, type PictureEntry } from '@/app/upload/pictures';
import { ScreenStatusBar } from '@/components/bars/ScreenStatusBar';
import { RegionSelector } from '@/components/pickers/regionDialogs';
import { YearPickerDialog } from '@/components/pickers/YearPickerDialog';
import { colors } from '@/components/styles';
import { AccountScreen, rootStyles } from '../components/AccountScreen';
import { FormPage } from '../components/FormPage';
import { Heading } from '../components/texts';
import { chosenPlace, hasPlace, locatedPlace } from '../profile/answers';
import { GenderPair, IdentityPair } from '../profile/choices';
import { AvatarField, LineInput, PlaceField } from '../profile/fields';
import { saveProfile } from '../profile/saveProfile';
import { CirclesPage, FaithPage, HaveTattooPage } from './pages/personalPages';
import { ElementsPage, PricePage, StylesPage, YearPage } from './pages/tradePages';
import { faultOf } from './rules';
import { headingOf, Step } from './steps';
import type { WizardForm } from './wizardForm';

export interface WizardState extends WizardForm {
  step: number;
  circleData?: TopicClassify[];
  locationInfo?: LocationInfo;
  showYears?: boolean;
}

/** The profile pages, with their pickers and their save. A subclass supplies the flow through them. */
export abstract class WizardScreen<Route extends RouteName, State extends object> extends AccountScreen<
  Route,
  State,
  WizardState
> {
  private readonly regionSelector = createRef<RegionSelector>();

  protected abstract override getBaseState(): WizardState;

  override componentDidMount() {
    super.componentDidMount();
    this.listen('imagePicker', (pictures) => isPickedFor(this.nav) && this.takeAvatar(pictures?.[0]));
    void this.loadChoices();
  }

  override rootStyle() {
    return rootStyles.dark;
  }

  override renderStatusBar() {
    return <ScreenStatusBar translucent barStyle="light-content" />;
  }

  override renderFloatViews() {
    const { showYears } = this.state;
    return (
      <>
        <RegionSelector
          ref={this.regionSelector}
          title="地区选择"
          onAddressSelected={(choice) => this.change({ place: chosenPlace(choice) })}
        />
        <YearPickerDialog
          visible={Boolean(showYears)}
          onCancel={() => this.change({ showYears: false })}
          custom={({ year }) => this.change({ employmentYear: year, showYears: false })}
        />
        {this.renderProgress()}
      </>
    );
  }

  protected readonly change = (patch: Partial<WizardState>) => void this.setAsyncState(patch);

  /** The page on a white sheet. The dark ground above it keeps the light status bar legible. */
  protected renderSheet(button: ReactNode, title?: string) {
    const heading = headingOf(this.state.step);
    return (
      <FormPage key={this.state.step} style={styles.sheet} footer={button}>
        <Heading title={title ?? heading.title} hint={heading.hint} />
        {this.renderPage()}
      </FormPage>
    );
  }

  protected renderPage(): ReactNode {
    const { state, change } = this;
    const page = { form: state, onChange: change };
    switch (state.step) {
      case Step.sector:
        return (
          <IdentityPair
            labels={['纹身师', '爱好者']}
            value={state.sector}
            onChange={(sector) => change({ sector })}
          />
        );
      case Step.nickname:
        return (
          <LineInput
            placeholder="请填写您的昵称"
            value={state.nickname}
            onChangeText={(nickname) => change({ nickname })}
          />
        );
      case Step.city:
        return this.renderPlace();
      case Step.gender:
        return (
          <GenderPair labels={['男', '女']} value={state.gender} onChange={(gender) => change({ gender })} />
        );
      case Step.wxNum:
        return (
          <LineInput
            placeholder="请填写您的微信号码"
            value={state.wxNum}
            onChangeText={(wxNum) => change({ wxNum })}
          />
        );
      case Step.faith:
        return <FaithPage {...page} />;
      case Step.avatar:
        return <AvatarField avatar={state.avatar} onPress={() => this.pickAvatar()} />;
      case Step.haveTattoo:
        return <HaveTattooPage {...page} />;
      case Step.year:
        return <YearPage year={state.employmentYear} onPress={() => change({ showYears: true })} />;
      case Step.styles:
        return <StylesPage {...page} />;
      case Step.elements:
        return <ElementsPage {...page} />;
      case Step.price:
        return <PricePage {...page} />;
      case Step.circles:
        return <CirclesPage {...page} circleData={state.circleData ?? []} />;
      default:
        return null;
    }
  }

  protected async pickAvatar() {
    this.takeAvatar(await pickCroppedPicture());
  }

  /** Whether the page's value is acceptable; if not, the user has been told why. */
  protected verifyInfo(isEdit = false) {
    const fault = faultOf(this.state.step, this.state, isEdit);
    toastError(fault);
    return !fault;
  }

  /** Answers the fields saved, or nothing after a failure. Either has been reported. */
  protected async save(changes: ProfileChanges) {
    Keyboard.dismiss();
    const saved = await saveProfile(changes, this.state.avatar || undefined, this.showProgress);
    if (saved) toast('保存成功');
    return saved;
  }

  private renderPlace() {
    const located = locatedPlace(this.state.locationInfo ?? {});
    return (
      <PlaceField
        place={this.state.place}
        onPress={() => this.regionSelector.current?.toggle()}
        onLocate={hasPlace(located) ? () => this.change({ place: located }) : undefined}
      />
    );
  }

  private takeAvatar(picked?: PictureEntry) {
    if (picked) this.change({ avatar: asLocalPicture(picked) });
  }

  private async loadChoices() {
    const res = await topicClassifyApi();
    if (res.isOk && Array.isArray(res.data.data)) this.change({ circleData: res.data.data });
    this.change({ locationInfo: await getLocatedPlace() });
  }
}

const styles = StyleSheet.create({
  sheet: { paddingTop: 16, borderTopLeftRadius: 24, borderTopRightRadius: 24, backgroundColor: colors.white },
});
