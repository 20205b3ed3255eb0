/** The position, the signed-in user's counters and the like gate. */
export interface SalesModule {
  /** The position as text, empty when none is known. Never fails: every request waits for it. */
  location(): Promise<string>;
  /** The province code, the city code and the city name, joined by commas. */
  getCityByLocation(): Promise<string>;
  /** iOS only. Answers like `getCityByLocation`. */
  getCityByLocationNew(): Promise<string>;
  /** A `LocationInfo` as JSON text. */
  getCityByLocationInfo(): Promise<string>;
  /** 1 or "1" when the app may read the position. */
  isOpenLocationPermission(): Promise<number | string>;
  openLocation(): Promise<void>;
  /** Emits `locationChangeAtLocationPermissionOpenView` once the user has allowed it. */
  openLocationAtLocationPermissionOpenView(): Promise<void>;
  getMessageCount(): Promise<number>;
  getOrderCount(): Promise<number>;
  getPictureSetCount(): Promise<number>;
  /** Anything that equals 0 stops the user; the host has then told them why. */
  showVLimit(): Promise<number | string | boolean>;
  showVAlert(): Promise<void>;
  getStateBarHeight(): Promise<number>;
}

export interface LocationInfo {
  provinceCode?: string;
  cityCode?: string;
  areaCode?: string;
  province?: string;
  city?: string;
  area?: string;
}

/** The host's region pickers. Each answers the chosen parts of a `LocationInfo` as JSON text. */
export interface SelectCityModule {
  select(argument: unknown): Promise<string>;
  selectProvinceAndCity(): Promise<string>;
  selectProvinceAndCityAndArea(): Promise<string>;
}
