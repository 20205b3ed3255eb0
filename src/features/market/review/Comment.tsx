import { createRef } from 'react';
import { EventBus } from '@/app/eventBus';
import { takePhoto } from '@/app/host/pickedPaths';
import { MAX_PICTURES } from '@/app/upload/pictures';
import { PhotoSourceSheet } from '@/components/forms/PhotoSourceSheet';
import { CommentForm, FEEDBACK_PLACEHOLDER } from '@/components/review/CommentForm';
import { CommonWithoutBottomLineNavBar, Divider } from '@/components/uiKit';
import { equipmentOrders } from '../order/OrderShop';
import { ScoreRow, TOP_SCORE } from './ScoreRow';

interface State {
  score: number;
}

const REVIEW_PICTURES = 3;

/** A review of one bought item, or feedback on a whole order. */
export class Comment extends CommentForm<'Comment', State> {
  protected readonly shop = equipmentOrders;

  private readonly sourceSheet = createRef<PhotoSourceSheet>();

  override getInitState(): State {
    return { score: TOP_SCORE };
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title={this.isFeedback ? '意见反馈' : '发表评价'} />;
  }

  override getLimit() {
    return this.isFeedback ? MAX_PICTURES : REVIEW_PICTURES;
  }

  override isSendCovered() {
    return this.state.images.length > 0;
  }

  override getSubmitText() {
    return this.isFeedback ? '提交' : '发布好评';
  }

  override renderFields() {
    return this.isFeedback ? this.renderFeedbackView() : this.renderCommentView();
  }

  override renderFloatViews() {
    return (
      <>
        {super.renderFloatViews()}
        <PhotoSourceSheet
          ref={this.sourceSheet}
          onClickCamera={this._onClickCamera}
          onClickPhoto={this._onImagePress}
        />
      </>
    );
  }

  override send(content: string, pics: string) {
    const { orderId, sku_id, spu_id } = this.navigationParams;
    const { api } = this.shop;
    return this.isFeedback
      ? api.postOrderFeedback(orderId, content, pics)
      : api.postCommodityComment(orderId, sku_id, spu_id, content, pics, this.state.score);
  }

  override onSent() {
    EventBus.fire('commentSubmitSuccess');
  }

  private get isFeedback() {
    return this.navigationParams.source === 'feedback';
  }

  private renderCommentView() {
    const { score, images } = this.state;
    const caption = images.length > 0 ? `${images.length}/${REVIEW_PICTURES}` : '添加图片';
    return (
      <>
        <Divider />
        <ScoreRow img={this.navigationParams.img} score={score} onChange={this._clickStar} />
        <Divider />
        {this.renderTextField('商品还满足你的期待吗？说说你的使用心得，分享给想买的他们吧', 95)}
        {this.renderImagesView({ caption, onPress: this._showActionSheetDialog })}
      </>
    );
  }

  private renderFeedbackView() {
    const caption = `${this.state.images.length + 1}/${MAX_PICTURES}`;
    return (
      <>
        <Divider />
        {this.renderLabel('问题和意见')}
        {this.renderTextField(FEEDBACK_PLACEHOLDER, 120)}
        <Divider />
        {this.renderLabel('添加图片（选填）')}
        {this.renderImagesView({ caption, onPress: this._showActionSheetDialog })}
      </>
    );
  }

  private readonly _clickStar = (score: number) => this.setState({ score });

  private readonly _showActionSheetDialog = () => this.sourceSheet.current?.toggle();

  private readonly _onClickCamera = async () => this.imageChanged(await takePhoto());
}
