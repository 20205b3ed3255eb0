/*
 * Binds the shared perks screen to the super tier, with that tier's own request and the opening
 * page its button leads to.
 */
import { navigation } from '@/app/navigation/navigation';
import { getSuperEquitiesAPI } from './api';
import { PerksScreen } from './PerksScreen';

export class SuperMemberScreen extends PerksScreen<'SuperMember'> {
  protected override readonly tier = 'super';

  override getDataByApi() {
    return getSuperEquitiesAPI();
  }

  override goOpen() {
    navigation.push('OpenSuperMember');
  }
}
