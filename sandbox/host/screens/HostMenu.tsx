import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { exampleGroups, exampleOf } from '../../examples/examples';
import { useHost } from '../HostContext';
import { palette, safeArea } from '../look';
import { CONVERSATION_PAGE } from './ConversationPage';
import { PageFrame } from './PageFrame';

export const HOST_MENU = 'HostMenu';

/** The ways into routes that no screen of the layer leads to. A real host has its own. */
export function HostMenu() {
  const { screens, origin } = useHost().core;
  const groups = Object.entries(exampleGroups)
    .map(([name, group]) => ({ name, entries: Object.entries(group).filter(([, { hostOnly }]) => hostOnly) }))
    .filter(({ entries }) => entries.length > 0);

  const renderRow = (route: string, title: string) => (
    <Pressable
      key={route}
      accessibilityRole="button"
      style={styles.row}
      onPress={() => screens.push(route, exampleOf(route, origin).params)}
    >
      <Text style={styles.title}>{title}</Text>
      <Text numberOfLines={1} style={styles.route}>
        {route}
      </Text>
      <ChevronRight size={16} color={palette.muted} />
    </Pressable>
  );

  return (
    <PageFrame title="宿主入口">
      <ScrollView style={styles.body} contentContainerStyle={{ paddingBottom: safeArea().bottom }}>
        <View style={styles.group}>{renderRow(CONVERSATION_PAGE, '宿主的聊天')}</View>
        {groups.map(({ name, entries }) => (
          <View key={name} style={styles.group}>
            {entries.map(([route, { title }]) => renderRow(route, title))}
          </View>
        ))}
      </ScrollView>
    </PageFrame>
  );
}

const styles = StyleSheet.create({
  body: { backgroundColor: palette.page },
  group: { marginTop: 10, backgroundColor: palette.surface },
  row: { height: 46, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  title: { fontSize: 15, color: palette.text },
  route: { flex: 1, textAlign: 'right', fontSize: 12, color: palette.muted },
});
