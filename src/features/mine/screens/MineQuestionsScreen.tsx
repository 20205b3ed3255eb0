/*
 * Lists the tattoo consultations that the user has published, either as a screen of its own or as
 * a page inside another screen. It reloads from the top when a new one is published.
 */
import { getMineQuestionsAPI } from '@/app/api/consultations';
import { navigation } from '@/app/navigation/navigation';
import type { Feed } from '@/app/records/feed';
import { CommonWithoutBottomLineNavBar, EmptyState, FooterAction, type Row } from '@/components/uiKit';
import { ConsultationCard } from '@/features/publish/consultations/ConsultationCard';
import { WhiteListScreen } from '@/components/screens/WhiteListScreen';

interface Props {
  /** Drawn as a page of another screen, without header and button. */
  inTab?: boolean;
}

/** The tattoo consultations that the user has published. */
export class MineQuestionsScreen extends WhiteListScreen<'MineQuestions', Feed, object, Props> {
  override onMount() {
    this.listen('publishQuestion', this.reloadFromTop);
  }

  /**
   * The first page is asked for without an index, and later ones with the offset reached so far.
   */
  override getDataByApi(isMore: boolean, offset: number) {
    const index = isMore ? offset : undefined;
    return getMineQuestionsAPI({ userId: this.ownerInfo.userId, index });
  }

  /**
   * The empty text means that no closing line is shown below the last card.
   */
  override getListFooterNoMoreText() {
    return '';
  }

  /**
   * Inside a tab this gives false, which React draws as nothing.
   */
  override renderHeader() {
    return !this.props.inTab && <CommonWithoutBottomLineNavBar back title="纹身咨询" />;
  }

  override renderEmpty() {
    return <EmptyState kind="messages" text={this.getEmptyText()} top={160} />;
  }

  override rowHeight() {
    return 250;
  }

  override renderItem = ({ item }: Row<Feed>) => <ConsultationCard data={item} />;

  override renderFooter() {
    return (
      !this.props.inTab && <FooterAction text="再次咨询" onPress={() => navigation.push('PublishQuestion')} />
    );
  }
}
