import MapPin from 'lucide-react-native/icons/map-pin';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ApiResponse } from '@/app/http/response';
import type { RouteName } from '@/app/navigation/routeParams';
import type { Feed } from '@/app/records/feed';
import { colors, pageMargin } from '../styles';
import { Text } from '../widgets/Text';
import { Touchable } from '../widgets/Touchable';
import { FeedsWithAddBtnScreen } from './FeedsScreen';
import type { HeaderProps } from './Screen';

interface State {
  count: number;
}

/** A list of posts under a row that counts those from the user's city. */
export abstract class Feeds2Screen<Route extends RouteName> extends FeedsWithAddBtnScreen<
  Route,
  Feed,
  State
> {
  abstract override getDataByApi(isMore?: boolean, offset?: number): Promise<ApiResponse>;
  abstract _getCountByAPI(): Promise<ApiResponse<number>>;
  abstract _getTitle(): string;
  abstract _getSameCityTitle(): string;
  abstract _getSameCityText(): string;

  _onSameCityPress() {}

  override getInitState(): State {
    return { count: 0 };
  }

  override componentDidMount() {
    super.componentDidMount();
    void this._getSameCityCount();
  }

  async _getSameCityCount() {
    const res = await this._getCountByAPI();
    if (res.isOk) this.setState({ count: res.data.data ?? 0 });
  }

  override getHeaderProps(): HeaderProps {
    return { title: this._getTitle() };
  }

  override _getHeaderComponent(): ReactElement {
    return (
      <Touchable style={styles.row} onPress={() => this._onSameCityPress()}>
        <View style={styles.icon}>
          <MapPin size={22} color={colors.white} />
        </View>
        <Text style={styles.title}>{this._getSameCityTitle()}</Text>
        <Text style={styles.count}>{this.state.count}</Text>
        <Text style={styles.unit}>{` 条${this._getSameCityText()} >`}</Text>
      </Touchable>
    );
  }
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: pageMargin,
    backgroundColor: colors.white,
  },
  icon: {
    width: 40,
    height: 40,
    margin: pageMargin,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#ff7520',
  },
  title: { flex: 1, fontSize: 14, color: '#505050' },
  count: { fontSize: 12, color: '#ff7520' },
  unit: { marginRight: pageMargin, fontSize: 12, color: '#505050' },
});
