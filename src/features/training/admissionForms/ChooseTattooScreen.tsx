/*
 * Lists the shop's tattooists so that one can be named as the teacher of an apprentice post or a
 * class. The route parameter isFrom decides both the request type and the title. Tapping a free
 * teacher fires 'AdmissionEdit' and closes the screen; tapping one whose publicLimit is one opens
 * a dialog that leads to the user's own posts instead. A floating button opens team management for
 * roles other than manager.
 */
import Users from 'lucide-react-native/icons/users';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { isOne } from '@/app/records/common';
import { CompanyRole } from '@/app/records/company';
import { toastError } from '@/app/toast';
import { DialogButtons } from '@/components/dialogs/DialogButtons';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { TipBand } from '@/components/forms/TipBand';
import { WhiteListScreen } from '@/components/screens/WhiteListScreen';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, EventBus, Text, Touchable, type Row } from '@/components/uiKit';
import { FeedAuthorHeader } from '@/features/feed/components/FeedAuthorHeader';
import { getTeacherSelectList } from '../api';
import { FloatingButton } from '../components/FloatingButton';
import { openOwnAdmissions } from '../home/nextStep';
import { TeacherOf, type Teacher } from '../types';

/** Picks the teacher of an admission post among the shop's tattooists. */
export class ChooseTattooScreen extends WhiteListScreen<'ChooseTattoo', Teacher, { showsTaken?: boolean }> {
  override onMount() {
    this.listen('changeMessage', this.reInit);
  }

  override getDataByApi() {
    // The server is told which kind of post the teacher is for, because publicLimit in its answer
    // decides whether a row can be chosen.
    const type = this.isForClass ? TeacherOf.class : TeacherOf.apprentices;
    return getTeacherSelectList({ companyId: this.ownerInfo.companyId, type });
  }

  override canLoadMore() {
    return false;
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title={this.isForClass ? '选择主讲老师' : '选择授课老师'} />;
  }

  override _getHeaderComponent() {
    return (
      <View style={styles.tip}>
        <TipBand centred text="提示：只能选择本店纹身师授课" />
      </View>
    );
  }

  override renderItem = ({ item }: Row<Teacher>) => (
    <Touchable holdsButtons style={[commonStyles.row, styles.row]} onPress={() => this.choose(item)}>
      <FeedAuthorHeader userInfo={item} avatarWidth={42} nameMaxWidth={170} canPress={false} />
    </Touchable>
  );

  override renderListFooter() {
    // Leaves empty space under the last row, so that it can be scrolled clear of the floating
    // button, which sits 48 above the bottom.
    return <View style={styles.buttonRoom} />;
  }

  override renderFloatViews() {
    return (
      <>
        <FloatingButton text="团队管理" icon={Users} bottom={48} onPress={this._manageTeam} />
        <DialogFrame visible={this.state.showsTaken} dim={0.6} onBackKey={this._hideTaken}>
          <Text style={styles.taken}>
            {'此纹身师已授权发布过招收学徒\n可前往'}
            <Text style={styles.red}>“我发布的“</Text>编辑信息
          </Text>
          <DialogButtons
            height={51}
            cancelText="选择其他"
            confirmText="我的发布"
            onCancel={this._hideTaken}
            onConfirm={this._openOwnPosts}
          />
        </DialogFrame>
      </>
    );
  }

  private get isForClass() {
    // The parameter may be text, hence Number(). Anything other than TeacherOf.class counts as an
    // apprentice post.
    return Number(this.navigationParams.isFrom) === TeacherOf.class;
  }

  private choose({ userId, nickname, publicLimit }: Teacher) {
    // Without this, a further tap after the screen is gone would announce a teacher and close a
    // second time.
    if (this.nav.isGone) return;
    if (isOne(publicLimit)) return this.setState({ showsTaken: true });
    // The form needs both parts: teacherId is what it sends, teacherStr is what its row shows. The
    // event goes out before the close.
    EventBus.fire('AdmissionEdit', { teacherId: userId, teacherStr: nickname });
    this.close();
  }

  private readonly _hideTaken = () => this.setState({ showsTaken: false });

  private readonly _openOwnPosts = () => {
    // The dialog is hidden first, so that it is not still open when the user comes back to this
    // list.
    this._hideTaken();
    openOwnAdmissions();
  };

  private readonly _manageTeam = () => {
    // Only the manager role is turned away here, with a toast in place of the push.
    if (Number(this.ownerInfo.companyRole) === CompanyRole.manager) toastError('只有主理人可以管理店员信息');
    else navigation.push('ManageTeam');
  };
}

const styles = StyleSheet.create({
  tip: { marginBottom: 10 },
  row: { height: 66, paddingRight: pageMargin2 },
  buttonRoom: { height: 110 },
  taken: { margin: 22, fontSize: 15, lineHeight: 28, textAlign: 'center' },
  red: { color: colors.red },
});
