import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import { getCompanyAssessmentDetailAPI, type CompanyAssessment } from '@/app/api/companyAssessments';
import { likeAPI, unlikeAPI } from '@/app/api/feeds';
import { oneAtATime } from '@/app/oneAtATime';
import { isOne } from '@/app/records/common';
import { toast, toastMessage } from '@/app/toast';
import { colors } from '@/components/styles';
import { FooterBar, FooterButton, WhiteScreen } from '@/components/uiKit';
import { ReviewBody } from './ReviewBody';

export class ShopCommentDetailScreen extends WhiteScreen<'ShopCommentDetail', { data?: CompanyAssessment }> {
  override onMount() {
    void this.load();
  }

  override getHeaderProps() {
    return { title: '评价详情', back: true };
  }

  override renderBody() {
    return this.state.data && <ReviewBody review={this.state.data} />;
  }

  override renderFooter() {
    const { data } = this.state;
    if (!data) return null;
    const look = isOne(data.liked) && { color: colors.placeholder, fill: colors.accentSoft };
    return (
      <FooterBar>
        <FooterButton text="点赞" icon={ThumbsUp} {...look} onPress={() => this._like(data)} />
      </FooterBar>
    );
  }

  private async load() {
    const res = await getCompanyAssessmentDetailAPI(this.navigationParams._id);
    if (res.isOk) this.setState({ data: res.data.data });
    else toastMessage(res);
  }

  private readonly _like = oneAtATime(async (review: CompanyAssessment) => {
    const isLike = isOne(review.liked);
    const res = await (isLike ? unlikeAPI : likeAPI)(this.navigationParams._id);
    if (!res.isOk) return toastMessage(res);
    const like_count = Math.max(0, Number(review.like_count ?? 0) + (isLike ? -1 : 1));
    await this.setAsyncState({ data: { ...review, liked: Number(!isLike), like_count } });
    toast(isLike ? '取消点赞成功' : '点赞成功');
  });
}
