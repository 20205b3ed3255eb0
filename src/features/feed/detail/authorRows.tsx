import Ellipsis from 'lucide-react-native/icons/ellipsis';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BackButton, BarButton } from '@/components/bars/BarButton';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Divider, NavBarWithoutBottomLine, TextButton } from '@/components/uiKit';

interface Props {
  /** A `FeedAuthorHeader`. */
  author: ReactNode;
  /** The buttons to its right. */
  children: ReactNode;
}

/** The author at the head of the post. */
export function AuthorRow({ author, children }: Props) {
  return (
    <>
      <Divider />
      <View style={[commonStyles.row, styles.row]}>
        <View style={styles.author}>{author}</View>
        {children}
      </View>
    </>
  );
}

/** The author in place of the title bar, once the head of the post has scrolled away. */
export function AuthorBar({ author, children, onMore }: Props & { onMore: () => unknown }) {
  return (
    <NavBarWithoutBottomLine style={[commonStyles.row, styles.bar]}>
      <BackButton style={styles.back} />
      <View style={styles.author}>{author}</View>
      {children}
      <BarButton icon={Ellipsis} label="更多" onPress={onMore} />
    </NavBarWithoutBottomLine>
  );
}

interface PillProps {
  text: string;
  /** Greys it, for what is done already. */
  quiet?: boolean;
  onPress: () => unknown;
}

/** A button beside the author. */
export function AuthorPill({ text, quiet, onPress }: PillProps) {
  return <TextButton text={text} style={[styles.pill, quiet && styles.quiet]} onPress={onPress} />;
}

const styles = StyleSheet.create({
  row: { paddingVertical: 12, paddingRight: pageMargin2 },
  author: { flex: 1, overflow: 'hidden' },
  bar: { backgroundColor: '#fafafa' },
  back: { paddingRight: 4 },
  pill: {
    minWidth: 64,
    paddingHorizontal: 8,
    height: 27,
    marginLeft: 6,
    borderRadius: 14,
    fontSize: 12,
    fontWeight: 'bold',
    color: colors.white,
    backgroundColor: colors.accent,
  },
  quiet: { fontWeight: 'normal', color: colors.muted, backgroundColor: colors.line },
});
