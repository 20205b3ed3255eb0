import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import type { RouteName } from '@/app/navigation/routeParams';
import { FilterPill } from '@/components/dropDowns/FilterPill';
import { commonStyles, pageMargin2 } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, type Row } from '@/components/uiKit';
import { getAssistantList, getConsultList } from '../api';
import { CultivationListScreen, greyPage } from '../components/CultivationListScreen';
import { ConsultRange, type Consultation } from '../types';
import { AssistantConsultCard, ConsultCard } from './consultCards';

type Range = { type: number; text: string };

const NEAR_RANGES: Range[] = [
  { type: ConsultRange.latest, text: '最新发布' },
  { type: ConsultRange.province, text: '查看全省' },
];

/** Learners' consultations under a row of ranges. */
abstract class RangeListScreen<Route extends RouteName> extends CultivationListScreen<
  Route,
  Consultation,
  { type: number }
> {
  protected abstract readonly ranges: Range[];

  override getInitState() {
    return { type: ConsultRange.latest };
  }

  override getListFooterNoMoreText() {
    return '没有更多数据';
  }

  override renderHeader() {
    return (
      <>
        <CommonWithoutBottomLineNavBar {...this.getHeaderProps()} back style={greyPage.ground} />
        <View style={[commonStyles.row, styles.ranges]}>
          {this.ranges.map(({ type, text }) => (
            <FilterPill
              key={type}
              text={text}
              chosen={type === this.state.type}
              onPress={() => this.showRange(type)}
            />
          ))}
        </View>
      </>
    );
  }

  private showRange(type: number) {
    this.setState({ type });
    this.requery();
  }
}

export class ConsultingListScreen extends RangeListScreen<'ConsultingList'> {
  protected readonly ranges = NEAR_RANGES;

  override onMount() {
    this.listen('deleteConsulting', this.reloadFromTop);
  }

  override getHeaderProps() {
    return { title: '爱好者学纹身咨询' };
  }

  override getDataByApi(_isMore: boolean, offset: number) {
    return getConsultList({ type: this.state.type, index: offset });
  }

  override renderItem = ({ item }: Row<Consultation>) => (
    <ConsultCard item={item} ownerInfo={this.ownerInfo} />
  );
}

export class AdmissionsAssistantScreen extends RangeListScreen<'AdmissionsAssistant'> {
  protected readonly ranges = [...NEAR_RANGES, { type: ConsultRange.country, text: '查看全国' }];

  override getHeaderProps() {
    return {
      title: '招生助手',
      rightTitle: '提醒设置',
      rightEvent: () => navigation.push('AdmissionRemind'),
    };
  }

  override getDataByApi(_isMore: boolean, offset: number) {
    return getAssistantList({ type: this.state.type, index: offset });
  }

  override renderItem = ({ item }: Row<Consultation>) => <AssistantConsultCard item={item} />;
}

const styles = StyleSheet.create({
  ranges: { gap: 10, paddingHorizontal: pageMargin2, paddingVertical: 8 },
});
