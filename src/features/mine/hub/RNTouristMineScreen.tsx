/*
 * Shows the fan's layout to a visitor, using the same header, shortcuts and rows as the signed-in
 * page but with their handlers replaced. Only the banners come from the server; the rest is drawn
 * at once from fixed entries. Taps lead to the login, except on the settings and the banners.
 */
import { ScrollView } from 'react-native';
import { getTouristMine, type MineBanners } from '@/app/api/profile';
import { toLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import { toastFailure } from '@/app/toast';
import { commonStyles } from '@/components/styles';
import { WhiteScreen } from '@/components/uiKit';
import type { MineEntry } from './cells';
import { countersOf } from './counters';
import { entries } from './entries';
import { FAN_OVERLAP, FanShortcuts, fanShortcuts, RowGroups } from './fanSections';
import { MineBanner } from './MineBanner';
import { MineHeader } from './MineHeader';
import { UserRow } from './UserRow';

/**
 * Copies just the three fields that are drawn, so an entry's phone check and usage events are
 * dropped together with its own handler.
 */
const behindLogin = ({ title, icon, tint }: MineEntry): MineEntry => ({ title, icon, tint, open: toLogin });

/** The fan's mine page for somebody who is not signed in: all but the settings leads to the login. */
export class RNTouristMineScreen extends WhiteScreen<'RNTouristMine', MineBanners> {
  override onMount() {
    void this._getData();
  }

  override renderHeader() {
    return null;
  }

  override renderBody() {
    const { fanPictureSets, fanOrders, coupons, fanVisits, service, settings } = entries;
    // An empty user supplies the labels. No value is passed on, so MineHeader shows 0 for each.
    const counters = countersOf({}).map(({ label }) => ({ label, open: toLogin }));
    return (
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={commonStyles.grow}>
        <MineHeader counters={counters} overlap={FAN_OVERLAP} onHomePress={toLogin}>
          <UserRow user={{}} name="点击登录" note="登陆后查看更多功能" onPress={toLogin} />
        </MineHeader>
        <FanShortcuts shortcuts={fanShortcuts().map(behindLogin)} />
        <MineBanner banners={this.state.mineBanner} />
        <RowGroups
          groups={[
            [fanPictureSets, fanOrders, coupons, fanVisits].map(behindLogin),
            [behindLogin(service), { ...settings, open: () => navigation.push('TouristPersonalSet') }],
          ]}
        />
        <MineBanner banners={this.state.mineBannerSec} />
      </ScrollView>
    );
  }

  /**
   * A failure shows a toast and leaves the state alone, and MineBanner draws nothing without
   * banners, so the page stays usable.
   */
  private async _getData() {
    const res = await getTouristMine();
    if (!res.isOk) return toastFailure(res);
    // An answer without data gives two undefined banners rather than an error.
    const { mineBanner, mineBannerSec } = res.data.data ?? {};
    this.setState({ mineBanner, mineBannerSec });
  }
}
