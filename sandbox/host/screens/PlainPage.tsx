import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import Smartphone from 'lucide-react-native/icons/smartphone';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useHost } from '../HostContext';
import { palette, safeArea } from '../look';
import { HOST_PAGE_TITLES } from './hostPageTitles';

interface Props {
  name: string;
  params?: unknown;
}

/** Stands for a screen that only the host has, or one that this build of the layer lacks. */
export function PlainPage({ name, params }: Props) {
  const { screens } = useHost().core;
  const hostTitle = HOST_PAGE_TITLES[name];

  return (
    <View style={[styles.page, { paddingTop: safeArea().top }]}>
      <View style={styles.bar}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="返回"
          style={styles.back}
          onPress={() => screens.back()}
        >
          <ChevronLeft size={26} color={palette.text} />
        </Pressable>
        <Text numberOfLines={1} style={styles.title}>
          {hostTitle ?? name}
        </Text>
      </View>
      <ScrollView style={styles.body} contentContainerStyle={styles.content}>
        <Smartphone size={44} strokeWidth={1.25} color={palette.muted} />
        <Text style={styles.note}>{hostTitle ? '此页面由宿主应用提供' : '当前版本不包含此页面'}</Text>
        {params !== undefined && <Text style={styles.params}>{JSON.stringify(params, null, 2)}</Text>}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.surface },
  bar: { height: 48, flexDirection: 'row', alignItems: 'center', paddingRight: 48 },
  back: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, textAlign: 'center', fontSize: 17, fontWeight: '600', color: palette.text },
  body: { backgroundColor: palette.page },
  content: { alignItems: 'center', gap: 14, padding: 16, paddingTop: 56 },
  note: { fontSize: 14, color: palette.muted, marginBottom: 14 },
  params: {
    alignSelf: 'stretch',
    padding: 14,
    borderRadius: 12,
    backgroundColor: palette.surface,
    fontFamily: 'monospace',
    fontSize: 12,
    lineHeight: 18,
    color: palette.text,
  },
});
