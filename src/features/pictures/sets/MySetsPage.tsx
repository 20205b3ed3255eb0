import type { PictureSet } from '@/app/records/pictureSet';
import { EmptyState, EventBus, FooterAction, type Row } from '@/components/uiKit';
import { getPictureSetWithTypeAPI } from '../api';
import { PictureSetCard } from '../components/PictureSetCard';
import { WhiteGridScreen } from '@/components/screens/WhiteGridScreen';
import { MySetsType } from '../types';

type Props = {
  /** One of `MySetsType`. */
  type: number;
  /** Offered as a button while the list is empty. */
  onCreate?: () => unknown;
};

export class MySetsPage extends WhiteGridScreen<never, PictureSet, object, Props> {
  override onMount() {
    this.listen('onRefreshPictures', this.reInit);
  }

  override getDataByApi(_isMore: boolean, offset: number) {
    return getPictureSetWithTypeAPI(this.props.type, offset);
  }

  override afterRef() {
    if (this.props.type === MySetsType.created && this.state.list.length > 0) EventBus.fire('showRightView');
  }

  override getListFooterNoMoreText() {
    return '';
  }

  override renderItem = ({ item }: Row<PictureSet>) => <PictureSetCard data={item} />;

  override renderHeader() {
    return null;
  }

  override renderEmpty() {
    return <EmptyState kind="pictures" top={120} />;
  }

  override renderFooter() {
    const { onCreate } = this.props;
    if (!onCreate || !this.isInitiated() || this.state.list.length > 0) return null;
    return <FooterAction text="+ 创建图集" onPress={onCreate} />;
  }
}
