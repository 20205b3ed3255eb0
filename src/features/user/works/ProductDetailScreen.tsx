import Ellipsis from 'lucide-react-native/icons/ellipsis';
import Share2 from 'lucide-react-native/icons/share-2';
import Star from 'lucide-react-native/icons/star';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { createRef, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { getProductDetail } from '@/app/api/products';
import type { Envelope } from '@/app/http/response';
import { passesLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import { oneAtATime } from '@/app/oneAtATime';
import { AccuseType } from '@/app/records/accuseTypes';
import { sameId } from '@/app/records/common';
import type { Product } from '@/app/records/product';
import { isStaff } from '@/app/roles';
import { BarButton } from '@/components/bars/BarButton';
import { changeFollow } from '@/components/follow/changeFollow';
import { colors } from '@/components/styles';
import {
  CommonWithoutBottomLineNavBar,
  Divider,
  FooterBar,
  FooterButton,
  InitScreen,
} from '@/components/uiKit';
import { toggleCollectWork } from '@/features/feed/actions/collect';
import { previewOf } from '@/features/feed/actions/report';
import { shareWork } from '@/features/feed/actions/share';
import { detailMenuPageY } from '@/features/feed/menus/detailMenuPageY';
import { FeedMenuDialog } from '@/features/feed/menus/FeedMenuDialog';
import { ProductAdminMenu } from './ProductAdminMenu';
import { WorkBody } from './WorkBody';

interface State {
  work?: Product;
  showMenu?: boolean;
}

const share = (work: Product) => passesLogin() && shareWork({ ...work, productId: work._id });

const report = (work: Product) =>
  passesLogin() &&
  navigation.push('Accuse', { accuseType: AccuseType.work, productId: work._id, ...previewOf(work) });

export class RawProductDetailScreen extends InitScreen<'ProductDetail', State> {
  private readonly adminMenu = createRef<ProductAdminMenu>();

  override onMount() {
    this.listen('productChanged', (change) => {
      if (change?.deletedId === this.navigationParams._id) return;
      const edited = change?.edited;
      if (edited)
        this.accept(({ work }) => ({ work: work?._id === edited._id ? { ...work, ...edited } : work }));
      this.reInit();
    });
    this.listen('relationChanged', ({ userId, isFollowed }) => {
      if (isFollowed !== undefined && sameId(userId, this.state.work?.userInfo?.userId))
        this.mark({ isFollow: isFollowed });
    });
    this.listenToHost('refresh', (_id) => sameId(this.state.work?._id, _id) && this.reInit());
  }

  override getDataByApi() {
    return getProductDetail(this.navigationParams._id);
  }

  override onRefreshSuccess({ data }: Envelope<Product>) {
    if (data) return { work: data };
    return this.state.work ? {} : { initiateState: -1 };
  }

  override rootStyle() {
    return styles.page;
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="作品详情" renderRightView={this.renderBarButtons} />;
  }

  override renderSuccessBody() {
    const { work } = this.state;
    return (
      work && (
        <WorkBody work={work} showAuthor={!this.isAuthor} onFollowPress={() => this._toggleFollow(work)} />
      )
    );
  }

  override renderFooter() {
    const { work } = this.state;
    if (!work) return null;
    if (this.isAuthor) {
      return (
        <FooterBar>
          <FooterButton
            text="分享给好友或群"
            color={colors.white}
            ground={colors.accent}
            onPress={() => share(work)}
          />
        </FooterBar>
      );
    }
    const highlight = work.isFavorite ? colors.accent : undefined;
    return (
      <FooterBar>
        <FooterButton text="举报" icon={TriangleAlert} onPress={() => report(work)} />
        <Divider vertical inset={19} thickness={1} />
        <FooterButton
          text="收藏"
          icon={Star}
          color={highlight}
          fill={highlight}
          onPress={() => this._toggleCollect(work)}
        />
        <Divider vertical inset={19} thickness={1} />
        <FooterButton text="分享" icon={Share2} onPress={() => share(work)} />
      </FooterBar>
    );
  }

  override renderFloatViews() {
    const { work, showMenu } = this.state;
    if (!work) return this.renderOtherFloatViews();
    return (
      <>
        <FeedMenuDialog
          isFromDetail
          visible={showMenu}
          params={{ pageY: detailMenuPageY(), feed: work, collect: this._setCollected }}
          share={() => {
            this._hideMenu();
            share(work);
          }}
          onCancel={this._hideMenu}
        />
        <ProductAdminMenu ref={this.adminMenu} id={work._id} feed={work} />
        {this.renderOtherFloatViews()}
      </>
    );
  }

  /** For screens that extend this one. */
  renderOtherFloatViews(): ReactNode {
    return null;
  }

  private get isAuthor() {
    return sameId(this.ownerInfo.userId, this.state.work?.userInfo?.userId);
  }

  private readonly renderBarButtons = () => {
    const { work } = this.state;
    if (!work) return null;
    return (
      <>
        {isStaff(this.ownerInfo) && (
          <BarButton label="管理" onPress={() => this.adminMenu.current?.toggle()} />
        )}
        {this.isAuthor ? (
          <BarButton
            label="编辑"
            color={colors.accent}
            onPress={() => navigation.push('EditProduct', work, true)}
          />
        ) : (
          <BarButton label="更多" icon={Ellipsis} onPress={() => this.setState({ showMenu: true })} />
        )}
      </>
    );
  };

  private readonly _hideMenu = () => this.setState({ showMenu: false });

  private readonly _setCollected = (isFavorite: boolean) => this.mark({ isFavorite });

  private readonly _toggleCollect = oneAtATime(async ({ _id, isFavorite }: Product) => {
    if (passesLogin()) await toggleCollectWork(_id, isFavorite, this._setCollected);
  });

  private readonly _toggleFollow = oneAtATime(async (work: Product) => {
    if (passesLogin()) await changeFollow(work.userInfo?.userId, !work.isFollow);
  });

  private mark(marks: Pick<Product, 'isFavorite' | 'isFollow'>) {
    this.accept(({ work }) => ({ work: work && { ...work, ...marks } }));
  }
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
});
