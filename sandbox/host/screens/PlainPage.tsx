/*
 * Shows a placeholder for a route name, with a note that depends on whether the host's title table
 * lists it, and prints the params below as indented JSON.
 */
import Smartphone from 'lucide-react-native/icons/smartphone';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { palette } from '../look';
import { HOST_PAGE_TITLES } from './hostPageTitles';
import { PageFrame } from './PageFrame';

interface Props {
  name: string;
  /**
   * Only undefined hides the block of params; null is printed as the word null.
   */
  params?: unknown;
}

/** Stands for a screen that only the host has, or for a name that nobody knows. */
export function PlainPage({ name, params }: Props) {
  // An unlisted name gives undefined, which decides both title and note: Scanner is titled 扫一扫,
  // while an unlisted Foo keeps Foo.
  const hostTitle = HOST_PAGE_TITLES[name];

  return (
    <PageFrame title={hostTitle ?? name}>
      <ScrollView style={styles.body} contentContainerStyle={styles.content}>
        <Smartphone size={44} strokeWidth={1.25} color={palette.muted} />
        <Text style={styles.note}>{hostTitle ? '此页面由宿主应用提供' : '当前版本不包含此页面'}</Text>
        {params !== undefined && <Text style={styles.params}>{JSON.stringify(params, null, 2)}</Text>}
      </ScrollView>
    </PageFrame>
  );
}

const styles = StyleSheet.create({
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
