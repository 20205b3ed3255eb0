/*
 * Lists the countries and announces the pressed one by the event `countryCodeSelected`, then
 * closes. The choice travels by that event alone, so whoever opened the list must be listening for
 * it. The row of the country in use is marked.
 */
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles, pageBgColor, pageMargin2 } from '@/components/styles';
import { Divider, EventBus, Text, Touchable } from '@/components/uiKit';
import { AccountScreen } from '../components/AccountScreen';
import { COUNTRIES, DEFAULT_COUNTRY_CODE, type Country } from '../countryCodes';

export class PhoneCountryCodeListScreen extends AccountScreen<'PhoneCountryCodeList'> {
  override getHeaderProps() {
    return { back: true, title: '选择国家或地区' };
  }

  override renderBody() {
    return (
      <>
        <Divider thickness={8} color={pageBgColor} />
        {COUNTRIES.map((country) => this.renderCountry(country))}
      </>
    );
  }

  private choose(country: Country) {
    EventBus.fire('countryCodeSelected', country);
    this.close();
  }

  /**
   * The calling code is the React key of the row, so it must be unique within `COUNTRIES`.
   */
  private renderCountry({ code, name }: Country) {
    // `Number` lets a parameter given as the text "86" match the code 86, which `===` alone would
    // not.
    const isCurrent = code === Number(this.navigationParams.countryCode ?? DEFAULT_COUNTRY_CODE);
    const look = isCurrent ? styles.current : styles.other;
    return (
      <View key={code}>
        <Touchable style={[commonStyles.row, styles.row]} onPress={() => this.choose({ code, name })}>
          <Text style={look}>{isCurrent ? `${name}（当前选择）` : name}</Text>
          <Text style={look}>{`+${code}`}</Text>
        </Touchable>
        <Divider inset={pageMargin2} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  row: { justifyContent: 'space-between', height: 54, paddingHorizontal: pageMargin2 },
  current: { fontSize: 16, fontWeight: '600', color: colors.ink },
  other: { fontSize: 14, color: colors.secondary },
});
