import Ellipsis from 'lucide-react-native/icons/ellipsis';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BackButton, BarButton } from '@/components/bars/BarButton';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Divider, NavBarWithoutBottomLine, PillButton } from '@/components/uiKit';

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
  return <PillButton text={text} quiet={quiet} style={styles.pill} onPress={onPress} />;
}

const styles = StyleSheet.create({
  row: { paddingVertical: 12, paddingRight: pageMargin2 },
  author: { flex: 1, overflow: 'hidden' },
  bar: { backgroundColor: colors.white },
  back: { paddingRight: 4 },
  pill: { marginLeft: 6 },
});
