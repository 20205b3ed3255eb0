/*
 * Shows one admission post in full and gives out its contact on request. The base class loads the
 * post and its reply becomes `data`, from which title and body are drawn. The contact has a path
 * of its own: a tap passes the login gate, asks the server, and either gives a toast or fills
 * `contact`, which opens the dialog. Closing the dialog clears `contact` again.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Envelope } from '@/app/http/response';
import { passesLogin } from '@/app/loginGate';
import { oneAtATime } from '@/app/oneAtATime';
import { toastError, toastMessage } from '@/app/toast';
import { colors, pageMargin2 } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, EmptyState, InitScreen, NavBar, Touchable } from '@/components/uiKit';
import { getConsultDetail, getCultivationContact } from '../api';
import {
  Instructions,
  isApprenticePost,
  isClassPost,
  Rules,
  ShopHeader,
} from '../components/admissionSections';
import { CardLabel } from '../components/CardFrame';
import { PlaceLine } from '../components/PlaceLine';
import { VIEWS_USED_UP } from '../texts';
import { WxLimit, type Admission, type CultivationContact } from '../types';
import { TeacherBlock } from './TeacherBlock';
import { TrainingContactDialog } from './TrainingContactDialog';

interface State {
  data?: Admission;
  /**
   * Doubles as the dialog's visibility, so even an empty object keeps it open.
   */
  contact?: CultivationContact;
}

/**
 * A post that is neither a class nor an apprenticeship gets an empty title. Before the post has
 * loaded, the header passes undefined instead.
 */
function titleOf(post: Admission) {
  if (isClassPost(post)) return '培训班详情';
  return isApprenticePost(post) ? '收徒详情' : '';
}

/** An admission post in full. */
export class TrainingDetailScreen extends InitScreen<'TrainingDetail', State> {
  override getDataByApi() {
    return getConsultDetail({ _id: this.navigationParams._id });
  }

  override onRefreshSuccess({ data }: Envelope<Admission>) {
    return { data };
  }

  override renderHeader() {
    const { data } = this.state;
    return <CommonWithoutBottomLineNavBar back title={data && titleOf(data)} />;
  }

  override renderSuccessBody() {
    const { data } = this.state;
    // A post without `companyInfo` counts as empty even if its other fields are there. The check
    // also guarantees a place for `PlaceLine` further down.
    if (!data?.companyInfo) return <EmptyState kind="posts" width={168} top={150} />;
    return (
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.post}>
          <ShopHeader item={data}>
            <Touchable onPress={this._contact}>
              <CardLabel text="联系方式" />
            </Touchable>
          </ShopHeader>
          <Instructions whole item={data} />
          <Rules item={data} />
          {data.teacherInfo && (
            <TeacherBlock
              label={isClassPost(data) ? '主讲老师：' : '授课老师'}
              teacher={data.teacherInfo}
              setting={this.app.setting}
            />
          )}
          <PlaceLine place={data.companyInfo} time={data.updated} />
        </View>
      </ScrollView>
    );
  }

  override renderFloatViews() {
    return (
      <TrainingContactDialog
        contact={this.state.contact}
        onClose={() => this.setState({ contact: undefined })}
      />
    );
  }

  /**
   * `oneAtATime` ignores a tap while an earlier one is still waiting, so a double tap costs one
   * request. The wrapper is made once per screen as a field; made anew in each render, it could
   * not know of the earlier call.
   */
  private readonly _contact = oneAtATime(async () => {
    // Has to come before the request, so that a visitor who is not logged in is sent away without
    // asking the server.
    if (!passesLogin()) return;
    const res = await getCultivationContact({ _id: this.state.data?._id });
    if (!res.isOk) return toastMessage(res);
    // A success without data still opens the sheet, with blank fields: `Number(undefined)` is NaN
    // and does not equal `usedUp`.
    const contact = res.data.data ?? {};
    // `Number` makes the text '2' and the number 2 count alike, as the comparison is strict. When
    // the views are used up `contact` is not set, so the toast appears without the sheet.
    if (Number(contact.wxLimit) === WxLimit.usedUp) toastError(VIEWS_USED_UP);
    else this.setState({ contact });
  });
}

const styles = StyleSheet.create({
  content: { paddingBottom: 20 + NavBar.IphoneXTH },
  post: { gap: 16, padding: pageMargin2, paddingBottom: 20, backgroundColor: colors.white },
});
