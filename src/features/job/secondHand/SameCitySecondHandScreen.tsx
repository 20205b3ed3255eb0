/*
 * Lists the second-hand posts of the viewer's own city, supplying only the title and the request
 * to the shared list screen.
 */
import { CommonWithoutBottomLineNavBar } from '@/components/uiKit';
import { getSameCitySecondHand } from '@/features/found/api';
import { SecondHandListScreen } from './SecondHandListScreen';

export class SameCitySecondHandScreen extends SecondHandListScreen {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back bottomLine title="同城二手交易" />;
  }

  /**
   * The offset alone tells the pages apart, so first and later loads share one request.
   */
  override getDataByApi(_isMore: boolean, offset: number) {
    return getSameCitySecondHand({ index: offset, region: this.ownerInfo.city });
  }
}
