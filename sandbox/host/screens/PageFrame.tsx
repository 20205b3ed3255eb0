/*
 * Stacks a title bar over its children and calls screens.back() from the arrow. The top inset is
 * padding on the page itself, so the children start below it and handle only the bottom one.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useHost } from '../HostContext';
import { palette, safeArea } from '../look';

interface Props {
  title: string;
  children: ReactNode;
}

/** The bar and the back arrow of a page that the host draws itself. */
export function PageFrame({ title, children }: Props) {
  const { screens } = useHost().core;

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
          {title}
        </Text>
      </View>
      {children}
    </View>
  );
}

/**
 * The bar's right padding equals the width of the back button, which centres the title on the
 * page: at a width of 390 it spans 48 to 342, with its middle at 195.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.surface },
  bar: { height: 48, flexDirection: 'row', alignItems: 'center', paddingRight: 48 },
  back: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, textAlign: 'center', fontSize: 17, fontWeight: '600', color: palette.text },
});
