import { StyleSheet } from 'react-native';
import { getRecommendTattooersAPI, type RecommendedTattooer } from '@/app/api/rankings';
import { commonStyles } from '@/components/styles';
import type { TabBarProps } from '@/components/tabs/TabView';
import { ListScreen, NavBar, TabsScreen, type Row } from '@/components/uiKit';
import { RecommendedTattooerCard, type RecommendType } from '../components/RecommendedTattooerCard';
import { Segments } from '../components/Segments';

class TattooerList extends ListScreen<never, RecommendedTattooer, object, { type: RecommendType }> {
  override renderHeader() {
    return null;
  }

  override getDataByApi(isMore: boolean, offset: number) {
    return getRecommendTattooersAPI(this.props.type, isMore ? offset : undefined);
  }

  override renderItem = ({ item }: Row<RecommendedTattooer>) => (
    <RecommendedTattooerCard item={item} type={this.props.type} />
  );
}

/** The tattooists whom the platform recommends. */
export class TattooersWrapperScreen extends TabsScreen<'TattooersWrapper'> {
  override getInitState() {
    return {
      index: 0,
      routes: [
        { key: '1', title: 'Quorlin秀' },
        { key: '2', title: '潜力之星' },
      ],
    };
  }

  override _getSceneMap() {
    return { '1': () => <TattooerList type="1" />, '2': () => <TattooerList type="2" /> };
  }

  override _renderHeader({ tabs, activeTab, goToPage }: TabBarProps) {
    return (
      <NavBar style={commonStyles.center}>
        <Segments
          titles={tabs}
          chosen={activeTab}
          fontSize={14}
          segmentStyle={styles.segment}
          onChoose={goToPage}
        />
      </NavBar>
    );
  }
}

const styles = StyleSheet.create({
  segment: { width: 94, height: 30 },
});
