/*
 * Lays out a bar with a close button and an optional title above whatever a viewer passes as
 * children, and leaves the closing itself to `onClose`.
 */
import X from 'lucide-react-native/icons/x';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { safeArea } from '../look';

interface Props {
  label: string;
  title?: string;
  children: ReactNode;
  onClose(): void;
}

/** The black full-screen frame of the picture and video viewers. */
export function ViewerFrame({ label, title, children, onClose }: Props) {
  // Applied as padding of the frame, so the black still runs under the insets while the bar and
  // the content stay clear of them.
  const { top, bottom } = safeArea();

  return (
    <View role="dialog" aria-label={label} style={[styles.frame, { paddingTop: top, paddingBottom: bottom }]}>
      <View style={styles.bar}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="关闭预览"
          style={styles.close}
          onPress={() => onClose()}
        >
          <X size={24} color="#ffffff" />
        </Pressable>
        <Text style={styles.title}>{title}</Text>
      </View>
      <View style={styles.content}>{children}</View>
    </View>
  );
}

/**
 * The 48s belong together. The bar's right padding mirrors the close button's width, which centres
 * the title, and the content's bottom margin mirrors the bar's height, which centres the content
 * between the insets.
 */
const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: '#000000' },
  bar: { flexDirection: 'row', alignItems: 'center', paddingRight: 48 },
  close: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, fontSize: 16, color: '#ffffff', textAlign: 'center' },
  content: { flex: 1, justifyContent: 'center', marginBottom: 48 },
});
