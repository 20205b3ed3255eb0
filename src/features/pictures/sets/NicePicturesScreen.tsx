import Images from 'lucide-react-native/icons/images';
import Search from 'lucide-react-native/icons/search';
import { StyleSheet, View } from 'react-native';
import { UMAnalytics } from '@/app/host/UMAnalytics';
import { passesLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import type { PictureSet } from '@/app/records/pictureSet';
import { BackButton, BarButton } from '@/components/bars/BarButton';
import { commonStyles } from '@/components/styles';
import { NavBar, type Row } from '@/components/uiKit';
import { isIOS } from '@/platform/os';
import { getPictureSetListAPI } from '../api';
import { MarkedTab } from '../components/MarkedTab';
import { PictureSetCard } from '../components/PictureSetCard';
import { WhiteGridScreen } from '@/components/screens/WhiteGridScreen';
import { SetListType } from '../types';

type State = { type: number };

const ORDERS = [
  { title: '最新', type: SetListType.newest },
  { title: '热门', type: SetListType.hot },
];

function openSearch() {
  navigation.push('PicturesSearch');
  UMAnalytics.statisticsEvent('gallery_pictureset_all_search');
}

const openOwnSets = () => passesLogin() && navigation.push('PicturesList');

export class NicePicturesScreen extends WhiteGridScreen<'NicePictures', PictureSet, State> {
  override getInitState(): State {
    return { type: SetListType.newest };
  }

  override onMount() {
    this.listen('onRefreshPictures', this.reInit);
  }

  override getDataByApi(_isMore: boolean, offset: number) {
    return getPictureSetListAPI(this.state.type, offset);
  }

  override renderItem = ({ item }: Row<PictureSet>) => <PictureSetCard data={item} />;

  override renderHeader() {
    return (
      <View style={[commonStyles.row, styles.header]}>
        <BackButton />
        <View accessibilityRole="tablist" style={[commonStyles.fill, commonStyles.row]}>
          {ORDERS.map(({ title, type }) => (
            <MarkedTab
              key={type}
              title={title}
              active={type === this.state.type}
              onPress={() => this._order(type)}
            />
          ))}
        </View>
        <BarButton label="搜索图集" icon={Search} onPress={openSearch} />
        <BarButton label="我的图集" icon={Images} onPress={openOwnSets} />
      </View>
    );
  }

  private _order(type: number) {
    if (type === SetListType.hot) UMAnalytics.statisticsEvent('gallery_pictureset_all_hot');
    this.setState({ type });
    this.requery();
  }
}

const styles = StyleSheet.create({
  header: { marginTop: 23 + (isIOS ? 10 : -10) + NavBar.IphoneXHeight },
});
