import { SquareTab } from '@/app/navigation/squareTabs';
import { isTourist } from '@/app/roles';
import type { AppState } from '@/app/store/appState';

/** The analytics event of each tab, by its number. */
export const TAB_EVENTS = ['square_circle', 'square_hot', 'square_new', 'square_attention'];

/** A tourist without a location always has the tab: it is where they are asked for one. */
export function hasSameCityTab({ userInfo, setting, showCityCircles }: AppState, isLocated: boolean) {
  return isTourist(userInfo) ? !isLocated || showCityCircles === 1 : setting?.showCityCircles === 1;
}

/** The page that shows a numbered tab. */
export const resetIndex = (tab: number, withSameCity: boolean) =>
  withSameCity && tab >= SquareTab.latest ? tab + 1 : tab;
