/*
 * Loads the recruitment service record and offers it to subclasses through one getter. The reply
 * to getDataByApi goes through onRefreshSuccess into the state, and the service getter reads it
 * from there.
 */
import { getCanPublishCountAPI, type RecruitServiceInfo } from '@/app/api/employment';
import type { Envelope } from '@/app/http/response';
import type { RouteName } from '@/app/navigation/routeParams';
import { InitScreen } from '@/components/uiKit';

interface ServiceState {
  service?: RecruitServiceInfo;
}

/** A screen that reads the state of the user's recruitment service, once. */
export abstract class RecruitServiceScreen<Route extends RouteName, State extends object> extends InitScreen<
  Route,
  State,
  object,
  ServiceState
> {
  override getDataByApi() {
    return getCanPublishCountAPI();
  }

  override onRefreshSuccess({ data }: Envelope<RecruitServiceInfo>) {
    return { service: data };
  }

  /**
   * Before a reply has come this is an empty object, so a test such as recruitService !== 1 reads
   * as not open instead of failing.
   */
  protected get service(): RecruitServiceInfo {
    return this.state.service ?? {};
  }
}
