/*
 * Lets a shop ask for a new address, starting from the one in the route's parameters. The region
 * row, its selector and the guard against filing twice come from `RegionFormScreen`; this class
 * adds the street text and the request. After an accepted request the status page is pushed on
 * top, so the form stays mounted with what was typed.
 */
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { jsonParams } from '@/app/navigation/jsonParams';
import { renewOwnRecord } from '@/app/ownRecord';
import { regionName } from '@/app/regions';
import { toastFailure } from '@/app/toast';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Divider, Input, Text } from '@/components/uiKit';
import { updateCompanyAddress } from '../api';
import { RegionFormScreen, type RegionCodes } from './RegionFormScreen';

type State = RegionCodes & { address: string };

export class ChangeAddressScreen extends RegionFormScreen<'ChangeAddress', State> {
  override getInitState(): State {
    // Parameters may lack any of these, and the empty text is what the region row and the input
    // take as "not filled in".
    const { province = '', city = '', area = '', address = '' } = jsonParams(this.navigationParams);
    return { provinceCode: province, cityCode: city, areaCode: area, address };
  }

  override getHeaderProps() {
    return {
      title: '修改店铺地址',
      rightTitle: '确定',
      rightTitleStyle: styles.confirm,
      rightEvent: this._file,
    };
  }

  override renderBody() {
    return (
      <>
        {this.renderRegionRow()}
        <Divider inset={pageMargin2} />
        <View style={styles.street}>
          <Text style={styles.label} onPress={Keyboard.dismiss}>
            详细地址
          </Text>
          <Input
            multiline
            maxLength={500}
            placeholder="请填写详细地址"
            value={this.state.address}
            style={styles.input}
            onChangeText={(address) => this.setState({ address })}
          />
        </View>
        <Divider inset={pageMargin2} />
        <Pressable
          accessible={false}
          focusable={false}
          style={commonStyles.fill}
          onPress={Keyboard.dismiss}
        />
      </>
    );
  }

  private readonly _file = this.nav.sendAndLeave(async () => {
    const { provinceCode: province, cityCode: city, areaCode: area, address } = this.state;
    // `fileOnce` compares the whole form as JSON. Coming back and confirming unchanged opens the
    // status page without a second request, while a change of one character is sent.
    const res = await this.fileOnce(updateCompanyAddress, {
      companyId: jsonParams(this.navigationParams).companyId ?? '',
      province,
      provinceName: regionName(province),
      city,
      cityName: regionName(city),
      area,
      areaName: regionName(area),
      address,
    });
    if (!res.isOk) return toastFailure(res);
    // Not awaited: the status page opens without waiting for the user's own record to be fetched
    // again.
    void renewOwnRecord();
    this.nav.push('AddressStatus');
  });
}

const styles = StyleSheet.create({
  confirm: { color: colors.accent },
  street: { flexDirection: 'row', gap: 20, padding: pageMargin2 },
  label: { fontSize: 15, lineHeight: 21 },
  input: { flex: 1, height: 84, padding: 0, lineHeight: 21 },
});
