/*
 * Lets a job seeker put together a list of places and hands it back by event. The list starts from
 * the JSON text in the route parameters and then lives in the state, where the menu adds to it and
 * the crosses remove from it. Nothing leaves the screen until the header's confirm button fires
 * SelectedCities with the whole list; going back without it drops the changes.
 */
import X from 'lucide-react-native/icons/x';
import { Alert, StyleSheet, View } from 'react-native';
import { EventBus } from '@/app/eventBus';
import { parseList } from '@/app/json';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { IconButton, Text, WhiteScreen } from '@/components/uiKit';
import { CitiesMenuView } from '../filters/CitiesMenuView';
import { MAX_PLACES, placeCode, placeName, withPlace, type CityEntry } from '../places';

interface State {
  /**
   * In the order chosen, without two entries of the same placeCode, since that code is also the
   * React key of each box.
   */
  cityList: CityEntry[];
}

/** Where a job seeker would like to work. */
export class SelectCitiesScreen extends WhiteScreen<'SelectCities', State> {
  override getInitState() {
    return { cityList: parseList<CityEntry>(this.navigationParams.cityList) };
  }

  override getHeaderProps() {
    return { title: '选择地区', back: true, sure: true, onSure: this._confirm };
  }

  override renderBody() {
    // The hint spells out the limit as 5, while the notice below compares with MAX_PLACES; a new
    // limit has to be set in both.
    const { cityList } = this.state;
    return (
      <>
        <View style={[commonStyles.row, styles.chosen]}>
          {cityList.length === 0 && <Text style={styles.hint}>请选择您的意向城市，最多5个</Text>}
          {cityList.map((place) => (
            <View key={placeCode(place)} style={[commonStyles.row, styles.box]}>
              <Text style={styles.name}>{placeName(place)}</Text>
              <IconButton
                icon={X}
                label={`删除${placeName(place)}`}
                size={14}
                color={colors.accent}
                style={styles.remove}
                onPress={() => this._remove(place)}
              />
            </View>
          ))}
          {cityList.length >= MAX_PLACES && <Text style={styles.limit}>* 已达上限</Text>}
        </View>
        <CitiesMenuView visible selectedCity={this._add} />
      </>
    );
  }

  /**
   * Works from the latest state, so two quick taps both count. withPlace deals with repeats and
   * with a full list, which is why the menu can stay usable at the limit.
   */
  private readonly _add = (place: CityEntry) =>
    this.setState(({ cityList }) => ({ cityList: withPlace(cityList, place) }));

  /**
   * Compares by identity, which works because the place passed in is the very object rendered from
   * this list.
   */
  private readonly _remove = (place: CityEntry) =>
    this.setState(({ cityList }) => ({ cityList: cityList.filter((other) => other !== place) }));

  /**
   * An empty list only raises the alert and leaves the screen open. The isGone check keeps a
   * second press during closing from firing the event again.
   */
  private readonly _confirm = () => {
    const { cityList } = this.state;
    if (cityList.length === 0) return Alert.alert('', '请选择地区', [{ text: '确定' }], { cancelable: true });
    if (this.nav.isGone) return;
    EventBus.fire('SelectedCities', cityList);
    this.close();
  };
}

const styles = StyleSheet.create({
  // As high as two rows, so that the menu seldom moves under the finger.
  chosen: { minHeight: 104, flexWrap: 'wrap', alignContent: 'center', gap: 10, padding: pageMargin2 },
  hint: { flex: 1, fontSize: 14, color: colors.muted, textAlign: 'center' },
  box: { height: 32, paddingLeft: 12, borderRadius: 4, backgroundColor: colors.accentPale },
  name: { fontSize: 13, color: colors.accent },
  remove: { width: 30, alignSelf: 'stretch' },
  limit: { fontSize: 12, color: colors.red },
});
