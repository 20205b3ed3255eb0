/*
 * Lists the visitors and tells the owner how many are new. Besides the rows, a refresh brings
 * `notice`, which goes out through `showPoint`, and `hideList` and `v`, which stay in state. From
 * these the footer decides between the base's own footer and a few withheld visitors with a button
 * towards the real-name approval.
 */
import { StyleSheet, View } from 'react-native';
import type { Envelope } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import { colors } from '@/components/styles';
import { Avatar, EmptyState, PillButton, Text, type Row } from '@/components/uiKit';
import { getVisitorListAPI } from './customerApi';
import { CustomerVisitRow } from './customerRows';
import { CustomerTab } from './CustomerTab';
import type { CustomerVisit, VisitorPage } from './types';

interface Props {
  /** Gets the number of new visits after every first page. */
  showPoint: (count: number) => void;
}

/**
 * Image parameters put after a withheld avatar's address, by place. The length of this list also
 * limits how many avatars are drawn, so a further entry shows one more visitor.
 */
const BLURS = ['', '?imageMogr2/blur/80x80/thumbnail/50x50', '?imageMogr2/blur/90x90/thumbnail/50x50'];

export class CustomerVisitTab extends CustomerTab<CustomerVisit, Pick<VisitorPage, 'hideList' | 'v'>, Props> {
  override onMount() {
    // Whether visitors are withheld depends on the `v` of the last answer, which a change to the
    // user's own info can make stale.
    this.listen('userInfoChange', this.reInit);
  }

  override getDataByApi(isMore: boolean) {
    return getVisitorListAPI(this.cursor(isMore));
  }

  override onRefreshSuccess(envelope: Envelope<VisitorPage>) {
    const { notice = 0, hideList, v } = envelope.data ?? {};
    // Reported even when it is 0 or missing, so a badge from an earlier load goes away.
    this.props.showPoint(notice);
    return { ...super.onRefreshSuccess(envelope), hideList, v };
  }

  override _getHeaderComponent() {
    return this.renderTipView('仅显示爱好者访客，不显示纹身师', colors.accent);
  }

  override renderEmpty() {
    return <EmptyState kind="users" />;
  }

  override renderItem = ({ item, index }: Row<CustomerVisit>) => (
    <CustomerVisitRow data={item} title={this.getTitle(item, index)} />
  );

  override renderListFooter() {
    const { list, v, hideList = [] } = this.state;
    // Only an exact 0 brings the withheld visitors. With -1, 1 or no `v`, or with an empty list,
    // the base's footer stays.
    return list.length > 0 && v === 0 ? <WithheldVisitors visits={hideList} /> : super.renderListFooter();
  }
}

/**
 * Negative margins make the avatars overlap, and a falling `zIndex` of 3, 2, 1 keeps the earlier
 * one on top. Of five visits only the first three are drawn.
 */
function WithheldVisitors({ visits }: { visits: CustomerVisit[] }) {
  return (
    <View style={styles.withheld}>
      <View style={styles.avatars}>
        {visits.slice(0, BLURS.length).map(({ userInfo }, place) => (
          <Avatar
            key={place}
            testID="withheld-visitor"
            diameter={47}
            cut={false}
            source={userInfo?.avatar && `${userInfo.avatar}${BLURS[place] ?? ''}`}
            style={[styles.avatar, { zIndex: BLURS.length - place }]}
          />
        ))}
      </View>
      <Text style={styles.reason}>实名认证，查看全部爱好者访问记录</Text>
      <PillButton
        text="立即实名认证"
        height={38}
        color={colors.blue}
        style={styles.approve}
        onPress={() => navigation.push('NameApproveExplainRN')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  withheld: { alignItems: 'center', gap: 14, paddingTop: 28, paddingBottom: 48 },
  avatars: { flexDirection: 'row' },
  avatar: { marginHorizontal: -5, borderWidth: 2, borderColor: colors.white },
  reason: { fontSize: 14, color: colors.secondary },
  approve: { width: 160 },
});
