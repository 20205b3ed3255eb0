import { StyleSheet } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { isTattoo } from '@/app/roles';
import { pageMargin2 } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, NavBar, PillButton, type Row } from '@/components/uiKit';
import { getPublicList } from '../api';
import { CultivationListScreen, greyPage } from '../components/CultivationListScreen';
import { OwnKind, type Consultation } from '../types';
import { ConsultListItem, MyConsultItem } from './consultCards';

abstract class OwnConsultsScreen extends CultivationListScreen<never, Consultation> {
  override getDataByApi(_isMore: boolean, offset: number) {
    return getPublicList({ type: OwnKind.consultations, index: offset });
  }
}

/** The user's own consultations, as a tab of "my posts". */
export class MyConsultList extends OwnConsultsScreen {
  override onMount() {
    this.listen('EVENT_CULTIVATION_CLOSE', this.reloadFromTop);
    this.listen('deleteConsulting', this.reInit);
  }

  override renderHeader() {
    return null;
  }

  override renderItem = ({ item }: Row<Consultation>) => <ConsultListItem item={item} />;
}

/** The same as a page of its own. */
export class StudyTattooScreen extends OwnConsultsScreen {
  override onMount() {
    this.listen('EVENT_CULTIVATION_CLOSE', this.reInit);
    this.listen('deleteConsulting', this.reInit);
  }

  override renderHeader() {
    const title = isTattoo(this.ownerInfo) ? '想进修' : '我要学纹身';
    return <CommonWithoutBottomLineNavBar back title={title} style={greyPage.ground} />;
  }

  override renderItem = ({ item }: Row<Consultation>) => <MyConsultItem item={item} />;

  override renderFooter() {
    return (
      <PillButton
        text="再次发布"
        height={46}
        style={styles.again}
        onPress={() => navigation.push('ConsultData')}
      />
    );
  }
}

const styles = StyleSheet.create({
  again: { marginTop: 10, marginHorizontal: pageMargin2, marginBottom: 14 + NavBar.IphoneXTH },
});
