import { createRef } from 'react';
import { localSuccess, type ApiResponse } from '@/app/http/response';
import type { RouteName } from '@/app/navigation/routeParams';
import type { RegionCode } from '@/app/records/common';
import { regionName, regionNames } from '@/app/regions';
import { RowLink } from '@/components/forms/rows';
import { RegionSelector, type AreaChoice } from '@/components/pickers/regionDialogs';
import { LinedScreen } from '../components/LinedScreen';

/** Each is the empty text until chosen. */
export interface RegionCodes {
  provinceCode: RegionCode;
  cityCode: RegionCode;
  areaCode: RegionCode;
}

/** A form with a shop's region, which is filed for review and stays open beneath the page that follows. */
export abstract class RegionFormScreen<
  Route extends RouteName,
  State extends RegionCodes,
> extends LinedScreen<Route, State> {
  private readonly selector = createRef<RegionSelector>();
  private accepted?: string;

  override renderFloatViews() {
    return (
      <RegionSelector ref={this.selector} title="地区选择" onAddressSelected={this._onAddressSelected} />
    );
  }

  protected renderRegionRow() {
    const value = regionNames(...this.codes).join('');
    return <RowLink label="选择地区" value={value} placeholder="省、市、区" onPress={this._chooseRegion} />;
  }

  /** The very form that the server has accepted is not sent again: it counts as accepted for a user who has come back to it. */
  protected async fileOnce<Form>(send: (form: Form) => Promise<ApiResponse>, form: Form) {
    const text = JSON.stringify(form);
    if (text === this.accepted) return localSuccess(undefined);
    const res = await send(form);
    if (res.isOk) this.accepted = text;
    return res;
  }

  private get codes() {
    const { provinceCode, cityCode, areaCode } = this.state;
    return [provinceCode, cityCode, areaCode];
  }

  private readonly _chooseRegion = () => {
    this.selector.current?.setData(...this.codes.map((code) => ({ code, name: regionName(code) })));
    this.selector.current?.toggle();
  };

  private readonly _onAddressSelected = ({ province, city, area }: AreaChoice) =>
    this.setState({ provinceCode: province.code, cityCode: city.code, areaCode: area.code });
}
