/*
 * Fills in the shared comment form for reviewing a purchased offer. The navigation parameters
 * supply the offer's id and the source, which picks one of two sets of words. Sending goes through
 * the same call for both, and a success fires an event on which the order list and the order
 * detail reload.
 */
import { potSpecialOrderCommodity } from '@/app/api/specialOrders';
import type { ApiResponse } from '@/app/http/response';
import { toastFailure } from '@/app/toast';
import { MAX_PICTURES } from '@/app/upload/pictures';
import { CommentForm, FEEDBACK_PLACEHOLDER } from '@/components/review/CommentForm';
import { Divider, EventBus } from '@/components/uiKit';

const REVIEW = {
  title: '写好评',
  label: '发布好评',
  placeholder: '宝贝满足您的期待吗？说说您的使用心得，分享给想买的他们吧！',
};

const FEEDBACK = { title: '意见反馈', label: '问题和意见', placeholder: FEEDBACK_PLACEHOLDER };

/** A buyer's review of an offer. As feedback it differs only in its words. */
export class OrderSpecialTattooCommentScreen extends CommentForm<'OrderSpecialTattooComment'> {
  override getHeaderProps() {
    return { title: this.wording.title, back: true };
  }

  override getLimit() {
    return MAX_PICTURES;
  }

  override renderFields() {
    // Counts the picture that would be added next: with two chosen the caption starts at 3.
    const caption = ` ${this.state.images.length + 1}/${MAX_PICTURES}`;
    return (
      <>
        {this.renderLabel(this.wording.label)}
        {this.renderTextField(this.wording.placeholder, 130)}
        <Divider />
        {this.renderLabel('添加图片（选填）')}
        {this.renderImagesView({ caption, isLast: true, onPress: this._onImagePress })}
      </>
    );
  }

  override send(content: string, pics: string) {
    return potSpecialOrderCommodity(this.navigationParams._id, content, pics);
  }

  override onSent() {
    EventBus.fire('specialTattooCommentSubmitSuccess');
  }

  override onRefused(res: ApiResponse) {
    toastFailure(res);
  }

  /**
   * Any source other than feedback, a missing one included, gets the review's words.
   */
  private get wording() {
    return this.navigationParams.source === 'feedback' ? FEEDBACK : REVIEW;
  }
}
