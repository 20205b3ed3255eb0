import { hostModule } from './hostModule';

const host = () => hostModule('SelectCity');

/** Each picker answers JSON text with the codes of the chosen region. */
export const SelectCity = {
  select: async (argument: unknown) => host().select(argument),
  selectProvinceAndCity: async () => host().selectProvinceAndCity(),
  selectProvinceAndCityAndArea: async () => host().selectProvinceAndCityAndArea(),
};
