/*
 * Shows the user's own offers in two columns with a publish button floating over them. The list
 * reloads when either of the two offer events fires. The button checks the user's rights at the
 * tap and then either opens the form or sets the flag that shows a notice, which cancelling clears
 * again.
 */
import Plus from 'lucide-react-native/icons/plus';
import { StyleSheet } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { SpecialType, type SpecialTattoo } from '@/app/records/specialTattoo';
import { OpenEndedListScreen } from '@/components/screens/OpenEndedListScreen';
import { CommonWithoutBottomLineNavBar, NavBar, PillButton, type Row } from '@/components/uiKit';
import { getMySpecialTattooListAPI } from '@/features/feed/publishApi';
import { SalesNoticeDialog } from '../components/notices';
import { mayPublish } from '../offerRules';
import { SpecialTattooCard } from './SpecialTattooCard';

interface State {
  /**
   * Unset at first, which the dialog's visible prop turns into false.
   */
  showNoTattooSpecialDialog?: boolean;
}

/** The user's own offers in every state. Its button publishes a group buy. */
export class MySaleTattooListScreen extends OpenEndedListScreen<'MySaleTattooList', SpecialTattoo, State> {
  override onMount() {
    this.listen('changeSpecialTattoo', this.reInit);
    this.listen('changeSpecialTattooList', this.reInit);
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="我的特价" />;
  }

  override getDataByApi(isMore: boolean, offset: number) {
    // The first page and a reload send no offset at all. Only loading more passes one on.
    return getMySpecialTattooListAPI(isMore ? offset : undefined);
  }

  override renderNumColumns() {
    return 2;
  }

  override getEmptyText() {
    return '';
  }

  override getListProps() {
    return { contentContainerStyle: styles.rows };
  }

  override renderItem = ({ item }: Row<SpecialTattoo>) => <SpecialTattooCard data={item} />;

  override renderFloatViews() {
    return (
      <>
        <PillButton
          floating
          text="发布特价"
          icon={Plus}
          height={44}
          style={styles.publish}
          onPress={this._onPublish}
        />
        <SalesNoticeDialog
          visible={!!this.state.showNoTattooSpecialDialog}
          title="仅限认证店铺主理人发布特价"
          onCancel={() => this.setState({ showNoTattooSpecialDialog: false })}
        />
      </>
    );
  }

  private readonly _onPublish = () => {
    // The button is drawn for every user, so this check is what keeps those who may not publish
    // out of the form.
    if (mayPublish(SpecialType.groupBuy, this.ownerInfo)) navigation.push('SalesGrouponTattooCreate');
    else this.setState({ showNoTattooSpecialDialog: true });
  };
}

/**
 * The list's padding and the button's offset both add the same NavBar inset, so a change to one of
 * them needs a look at the other.
 */
const styles = StyleSheet.create({
  rows: { paddingBottom: 44 + NavBar.IphoneXTH },
  publish: { position: 'absolute', bottom: 24 + NavBar.IphoneXTH, alignSelf: 'center', width: 150 },
});
