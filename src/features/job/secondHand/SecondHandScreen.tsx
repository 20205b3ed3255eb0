import MapPinned from 'lucide-react-native/icons/map-pinned';
import { StyleSheet } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Arrow, CommonWithoutBottomLineNavBar, Text, Touchable } from '@/components/uiKit';
import { getSecondHand, getStatisticsCount } from '@/features/found/api';
import { SecondHandListScreen } from './SecondHandListScreen';

interface State {
  /** How many posts the user's city has; empty until that is known. */
  count: string;
}

/** The posts of the whole country, under a banner that leads to those of the user's city. */
export class SecondHandScreen extends SecondHandListScreen<State> {
  override getInitState() {
    return { count: '' };
  }

  override onMount() {
    super.onMount();
    void this.loadCount();
  }

  override getDataByApi(isMore?: boolean) {
    return getSecondHand({ time: isMore ? this.state.list.at(-1)?.created : 0 });
  }

  override renderHeader() {
    return (
      <>
        <CommonWithoutBottomLineNavBar back title="二手交易" />
        <Touchable
          activeOpacity={0.85}
          style={[commonStyles.row, styles.banner]}
          onPress={() => navigation.push('SameCitySecondHand')}
        >
          <MapPinned size={24} color={colors.white} />
          <Text style={styles.title}>同城二手交易</Text>
          <Text numberOfLines={1} style={styles.count}>
            {this.state.count}
          </Text>
          <Text style={styles.unit}>条交易信息</Text>
          <Arrow color={colors.white} />
        </Touchable>
      </>
    );
  }

  private async loadCount() {
    const res = await getStatisticsCount({ type: 'secondHandCount', region: this.ownerInfo.city });
    const count = res.isOk && res.data.data;
    if (typeof count === 'number' || typeof count === 'string') this.setState({ count: String(count) });
  }
}

const styles = StyleSheet.create({
  banner: { height: 68, gap: 4, paddingHorizontal: pageMargin2, backgroundColor: colors.accent },
  title: { marginLeft: 4, fontSize: 16, fontWeight: 'bold', color: colors.white },
  count: { flex: 1, fontSize: 26, fontWeight: 'bold', color: colors.white, textAlign: 'right' },
  unit: { fontSize: 12, color: colors.white },
});
