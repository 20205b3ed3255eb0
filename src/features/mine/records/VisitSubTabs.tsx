import { PillTabBar } from '@/components/tabs/PillTabBar';
import { TabView, type Tab } from '@/components/tabs/TabView';

interface Props {
  tabs: Tab[];
  onChangeTab: (index: number) => void;
}

/** The pages of one top tab, under a row of pills. */
export function VisitSubTabs({ tabs, onChangeTab }: Props) {
  return (
    <TabView lazy tabs={tabs} renderTabBar={(bar) => <PillTabBar {...bar} />} onIndexChange={onChangeTab} />
  );
}
