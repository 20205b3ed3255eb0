/*
 * Draws a row of page titles with a customer service button on the right. It keeps no state: the
 * owner says which page is active, and a press reports the page's position back through
 * `goToPage`.
 */
import { StyleSheet } from 'react-native';
import { chatWithService } from '@/app/host/hostPages';
import { BarButton } from '@/components/bars/BarButton';
import { colors } from '@/components/styles';
import { TabButton } from '@/components/tabs/TabButton';
import type { TabBarProps } from '@/components/tabs/TabView';
import { CommonNavBar } from '@/components/uiKit';

/** The pages' titles and the way to customer service. The screen lays its back button over it. */
export function HubBar({ tabs, activeTab, goToPage }: TabBarProps) {
  const service = (
    <BarButton
      label="联系客服"
      color={colors.secondary}
      textStyle={styles.service}
      onPress={chatWithService}
    />
  );
  // Titles serve as keys, so no two pages may share one. A hub with a single page still gets its
  // one button, which then acts as the heading.
  return (
    <CommonNavBar right={service}>
      {tabs.map((title, page) => (
        <TabButton
          key={title}
          title={title}
          active={page === activeTab}
          style={styles.tab}
          textStyle={[styles.title, page === activeTab && styles.current]}
          onPress={() => goToPage(page)}
        />
      ))}
    </CommonNavBar>
  );
}

/**
 * The fixed width keeps the titles in place when the active one turns bolder.
 */
const styles = StyleSheet.create({
  tab: { width: 80, height: 44 },
  title: { fontSize: 16, color: colors.muted },
  current: { fontWeight: '600', color: colors.ink },
  service: { fontSize: 13 },
});
