/*
 * Opens the host's two same-city dialogs, one of which is given the city's name.
 */
import { hostModule } from './hostModule';

const host = () => hostModule('NativeSameCityDialog');

export const NativeSameCityDialog = {
  showOpenLocation: () => host().showOpenLocation(),
  showReleaseDynamic: (cityName: string) => host().showReleaseDynamic(cityName),
};
