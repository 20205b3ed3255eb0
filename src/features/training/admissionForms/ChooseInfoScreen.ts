/*
 * Offers one of three option lists, chosen by the `type` route parameter. A choice is announced as
 * an 'AdmissionEdit' event that carries both the value and the label to show for it.
 */
import { EventBus } from '@/app/eventBus';
import { OptionsScreen, type OptionList } from '../components/OptionsScreen';
import { APPRENTICE_PLACES, CHARGE_TYPES, FEES, InfoKind } from '../options';

const PLACES: OptionList = {
  title: '选择收徒名额',
  options: APPRENTICE_PLACES,
  announce: (apprentice, apprenticeStr) => EventBus.fire('AdmissionEdit', { apprentice, apprenticeStr }),
};

const OTHER_LISTS: Record<number, OptionList> = {
  [InfoKind.fee]: {
    title: '选择收费方式',
    options: FEES,
    announce: (free, freeStr) => EventBus.fire('AdmissionEdit', { free, freeStr }),
  },
  [InfoKind.chargeType]: {
    title: '选择收费模式',
    options: CHARGE_TYPES,
    announce: (chargeType, chargeTypeStr) => EventBus.fire('AdmissionEdit', { chargeType, chargeTypeStr }),
  },
};

export class ChooseInfoScreen extends OptionsScreen<'ChooseInfo'> {
  protected getOptionList() {
    // Number() lets a type that arrives as text find its list. A type without an entry falls back
    // to PLACES, which is how InfoKind.places is served.
    return OTHER_LISTS[Number(this.navigationParams.type)] ?? PLACES;
  }
}
