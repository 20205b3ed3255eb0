/*
 * Provides the two read-only detail screens for activities that are over for the shop, either
 * expired or quit. A shared base lays out the banner, the commitment letter and the link to the
 * claim records, and each screen supplies its own title and banner. The activity arrives whole in
 * the navigation parameters.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { NavBar, Screen } from '@/components/uiKit';
import { ActivityBanner, BannerNote } from '../components/ActivityBanner';
import { ClaimRecordsLink, CommitmentLetter } from '../components/activitySections';
import { Participation, type CompanyActivity } from '../types';
import { PastBanner } from './PastActivityCard';

type Activity = Partial<CompanyActivity>;

/** An activity that the shop can only look back on. It draws what it is given. */
abstract class ClosedActivityScreen extends Screen<'ExitDetail' | 'PastActivitiesDetail'> {
  /**
   * Read by `renderBody` when it draws the link; a subclass overrides it to place the link
   * differently.
   */
  protected readonly linkStyle: StyleProp<ViewStyle> = null;

  abstract renderBanner(data: Activity): ReactNode;

  override renderBody() {
    // Without `data` the screen still renders, with an empty activity passed to the banner.
    const { data = {} } = this.navigationParams;
    return (
      <ScrollView contentContainerStyle={styles.content}>
        {this.renderBanner(data)}
        <CommitmentLetter lines={data.promiseContent} />
        {/* The server finds the shop's registration by the activity's id too. */}
        <ClaimRecordsLink regId={data._id} style={this.linkStyle} />
      </ScrollView>
    );
  }
}

export class PastActivitiesDetailScreen extends ClosedActivityScreen {
  /**
   * `styles` is declared further down, which works because field initializers run when an instance
   * is created, after the module has loaded.
   */
  protected override readonly linkStyle = styles.centred;

  override getHeaderProps() {
    return { title: '往期活动', back: true };
  }

  override renderBanner(data: Activity) {
    return <PastBanner stamped item={data} />;
  }
}

export class ExitDetailScreen extends ClosedActivityScreen {
  override getHeaderProps() {
    return { title: '活动详情', back: true };
  }

  override renderBanner(data: Activity) {
    return (
      <ActivityBanner solid veiled activity={data} status={Participation.exited}>
        <BannerNote>已退出活动 无法再次参与</BannerNote>
      </ActivityBanner>
    );
  }
}

const styles = StyleSheet.create({
  content: { paddingBottom: 24 + NavBar.IphoneXTH },
  centred: { alignSelf: 'center', marginTop: 24 },
});
