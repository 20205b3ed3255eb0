/*
 * Plays the phone's positioning and the city picker. Two flags in the sales module carry the
 * state: whether the user allowed the location, and whether a position has been found. Asking for
 * permission sets the first, and a delayed search then sets the second and tells the layer by
 * events. The getters read the flags at the time of the call and answer with an empty string while
 * there is no position.
 */
import type { LocationInfo, SalesModule, SelectCityModule } from '@/app/host/modules/location';
import { places, type Place } from '../../seed/places';
import type { HostCore } from '../HostCore';
import { safeArea } from '../look';
import { choose, confirm } from '../sheets/prompts';
import { always, hostFailure } from './answers';

function locationInfoOf({ codes, names }: (typeof places)[Place]): LocationInfo {
  return {
    provinceCode: String(codes.province),
    cityCode: String(codes.city),
    areaCode: String(codes.area),
    province: names.provinceName,
    city: names.cityName,
    area: names.areaName,
  };
}

const HERE = locationInfoOf(places.hangzhou);
const POSITION = '120.1302,30.2595';
/** How long the phone looks for its position, once it may. */
const LOCATING_MS = 3000;

export function createSales(core: HostCore): SalesModule {
  let isAllowed = true;
  let isLocated = true;
  const locatedCity = async () => (isLocated ? [HERE.provinceCode, HERE.cityCode, HERE.city].join(',') : '');

  function findPosition() {
    // Reads the permission again when the timer fires, so a refusal given during the wait still
    // wins and no event goes out.
    isLocated = isAllowed;
    if (!isLocated) return;
    core.emitter.emit('LocationReady');
    core.emitter.emit('locationChangeAtLocationPermissionOpenView');
    if (core.os === 'android') core.emitter.emit('locationChange', 'SameCityRefresh');
  }

  async function askForLocation() {
    isAllowed = await confirm(core, {
      title: '允许使用你的位置？',
      message: '用于推荐同城的纹身师、店铺和动态',
      no: '不允许',
      yes: '允许',
    });
    // Consent alone does not change isLocated: after an earlier refusal the getters stay empty for
    // three more seconds. A refusal empties them at once.
    if (isAllowed) setTimeout(findPosition, LOCATING_MS);
    else isLocated = false;
  }

  return {
    location: async () => (isLocated ? POSITION : ''),
    getCityByLocation: locatedCity,
    getCityByLocationNew: locatedCity,
    getCityByLocationInfo: async () => (isLocated ? JSON.stringify(HERE) : ''),
    // The platforms differ in type: a granted permission is the string "1" on iOS and the number 1
    // elsewhere.
    isOpenLocationPermission: async () => (core.os === 'ios' ? String(Number(isAllowed)) : Number(isAllowed)),
    openLocation: askForLocation,
    openLocationAtLocationPermissionOpenView: askForLocation,
    getMessageCount: always(0),
    getOrderCount: always(0),
    getPictureSetCount: always(0),
    showVLimit: always(1),
    showVAlert: always(undefined),
    getStateBarHeight: async () => safeArea().top,
  };
}

export function createSelectCity(core: HostCore): SelectCityModule {
  async function select(withArea: boolean) {
    const choices = Object.values(places)
      .map(locationInfoOf)
      .map((value) => ({ label: [value.city, withArea ? value.area : ''].join(' ').trim(), value }));
    const chosen = await choose(core, { title: '选择城市', choices });
    if (!chosen) throw hostFailure('cancel', '已取消');
    // JSON.stringify leaves out keys that are undefined, so without the area the text holds just
    // the province and city fields.
    return JSON.stringify(withArea ? chosen : { ...chosen, areaCode: undefined, area: undefined });
  }

  return {
    select: () => select(false),
    selectProvinceAndCity: () => select(false),
    selectProvinceAndCityAndArea: () => select(true),
  };
}
