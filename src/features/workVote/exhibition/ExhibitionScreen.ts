/*
 * Loads one exhibition by the `_id` in the route's params, so that the detail and comments pages
 * fetch it and report a failure in the same way.
 */
import type { ApiResponse, Envelope } from '@/app/http/response';
import { toastFailure } from '@/app/toast';
import { RecordScreen } from '@/components/screens/RecordScreen';
import { getExhibitionDetailAPI, type Exhibition } from './api';

/** A page about one exhibition. */
export abstract class ExhibitionScreen<State extends object> extends RecordScreen<
  'ExhibitionDetail' | 'ExhibitionComments',
  Exhibition,
  State
> {
  override getDataByApi() {
    return getExhibitionDetailAPI(this.navigationParams._id);
  }

  /**
   * The empty patch changes no field of the state.
   */
  override onRefreshFailed(_envelope: Envelope, res: ApiResponse) {
    toastFailure(res);
    return {};
  }
}
