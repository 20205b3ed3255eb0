import { navBarMetrics, scaled, windowHeight } from '@/components/metrics';
import { isAndroid } from '@/platform/os';

const DESIGN_BANNER_HEIGHT = 386;
const DESIGN_WINDOW_HEIGHT = 812;

/** Lower in a short window, where the city menu needs the room. */
export const BANNER_HEIGHT = Math.round(
  Math.min(scaled(DESIGN_BANNER_HEIGHT), (DESIGN_BANNER_HEIGHT * windowHeight) / DESIGN_WINDOW_HEIGHT),
);

export const PANEL_OVERLAP = 15;
export const SLOGAN_HEIGHT = 50;
export const CITY_ROW_HEIGHT = 44;

/** Where the header's city row begins. */
export const CITY_ROW_TOP = BANNER_HEIGHT - PANEL_OVERLAP + SLOGAN_HEIGHT;

/** On Android the banner reaches under the status bar. */
export const topBarHeight = () => navBarMetrics.totalHeight + (isAndroid ? 30 : 0);

/** The offset at which the header's city row meets the top bar. */
export const stickyOffset = () => CITY_ROW_TOP - topBarHeight();
