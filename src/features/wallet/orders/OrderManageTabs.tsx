/*
 * Puts together the order tabs that fit the user and the app's settings, and shows them under a
 * scrolling bar. Role and coupon flag are read from the store through hooks, so a change there
 * rebuilds the tabs. The role doesn't change which tabs there are, only which side of the orders
 * the lists show.
 */
import { StyleSheet } from 'react-native';
import { isOne } from '@/app/records/common';
import { isTattoo } from '@/app/roles';
import { useAppState } from '@/app/store/useAppState';
import { marketColors } from '@/assets/market/marketColors';
import { colors } from '@/components/styles';
import { ScrollTabBar } from '@/components/tabs/ScrollTabBar';
import { tabUnderline } from '@/components/tabs/tabUnderline';
import { TabView, type Tab } from '@/components/tabs/TabView';
import { WriteOffRecordList } from '@/features/coupon/records/recordLists';
import { ManuscriptOrderList } from '@/features/manuscript/orders/orderLists';
import { SpecialOrderList } from '@/features/sales/orders/SpecialOrderList';

interface Props {
  /** 1 hides the manuscript orders. */
  notShowManuscript?: number;
}

/** One list for each kind of order: what a tattooist has sold, or what anybody else has bought. */
export function OrderManageTabs({ notShowManuscript = 0 }: Props) {
  const isSeller = useAppState((app) => isTattoo(app.userInfo));
  // Until `setting` exists, the flag is read from the app state itself.
  const hasCoupons = useAppState((app) => isOne((app.setting ?? app).companyActivity));

  // The special offers are there under every condition, so the view never gets an empty list of
  // tabs.
  const tabs: Tab[] = [
    { key: 'special', title: '特价纹身', scene: <SpecialOrderList isTattoo={isSeller} /> },
  ];
  // `unshift` puts the coupons in front, which makes them the first tab. With everything on, the
  // order is `writeOffs`, `special`, `manuscripts`; with `notShowManuscript` 1 the last one drops
  // out.
  if (hasCoupons) tabs.unshift({ key: 'writeOffs', title: '卡劵核销', scene: <WriteOffRecordList /> });
  if (!notShowManuscript)
    tabs.push({ key: 'manuscripts', title: '手稿订单', scene: <ManuscriptOrderList isTattoo={isSeller} /> });

  return (
    <TabView
      tabs={tabs}
      renderTabBar={(bar) => (
        <ScrollTabBar
          {...bar}
          backgroundColor={colors.white}
          activeTextColor={marketColors.action}
          inactiveTextColor={colors.text}
          style={styles.bar}
          textStyle={styles.label}
          underlineStyle={styles.underline}
        />
      )}
    />
  );
}

/**
 * `marginBottom` comes after the spread, so it wins over any margin that `tabUnderline` may set.
 */
const styles = StyleSheet.create({
  bar: { height: 42 },
  label: { fontSize: 14 },
  underline: { ...tabUnderline(20, 2, marketColors.action), marginBottom: 3 },
});
