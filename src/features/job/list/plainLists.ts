/*
 * Builds four list screens from one factory. Each fixes a title and a post type, and the same-city
 * pair also filters by the city in `ownerInfo`; the rest is inherited from the base screen.
 */
import { FeedType } from '@/app/records/feed';
import { BaseEmploymentListScreen } from './BaseEmploymentListScreen';

interface PlainList {
  title: string;
  type: number;
  /** Only the posts of the city in the viewer's profile. */
  sameCity?: boolean;
}

const plainList = ({ title, type, sameCity }: PlainList) =>
  class extends BaseEmploymentListScreen<never> {
    override getHeaderProps() {
      return { title, back: true };
    }

    override _getType() {
      return type;
    }

    override getFilter() {
      // The city is read at each call, so it isn't frozen when the class is made.
      return sameCity ? { city: this.ownerInfo.city } : {};
    }
  };

const { jobWish, recruitment } = FeedType;

export const RecruitsScreen = plainList({ title: '招聘', type: recruitment });
export const JobsScreen = plainList({ title: '求职', type: jobWish });
export const SameCityRecruitsScreen = plainList({ title: '同城招聘', type: recruitment, sameCity: true });
export const SameCityJobsScreen = plainList({ title: '同城求职', type: jobWish, sameCity: true });
