/*
 * Lays out a white block with an icon, a title and an optional link in the head, and whatever
 * children it is given below. It keeps no state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { ArrowLink, Text } from '@/components/uiKit';
import type { Icon } from '@/components/widgets/IconButton';
import { IconTile } from './IconTile';

interface Props {
  title: string;
  icon: Icon;
  color: string;
  /**
   * Without it no link is drawn, and the title takes up the rest of the head.
   */
  onAll?: () => unknown;
  /**
   * May be left out; the block is then a mere heading, with the rows that belong to it following
   * separately.
   */
  children?: ReactNode;
}

/** A section of the fans' discover page. */
export function HubBlock({ title, icon, color, onAll, children }: Props) {
  return (
    <View style={styles.block}>
      <View style={[commonStyles.row, styles.head]}>
        <IconTile icon={icon} color={color} size={22} />
        <Text style={styles.title}>{title}</Text>
        {onAll && <ArrowLink text="查看全部" onPress={onAll} />}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: 8, paddingVertical: 4, backgroundColor: colors.white },
  head: { gap: 8, height: 46, marginHorizontal: pageMargin2 },
  title: { flex: 1, fontSize: 17, fontWeight: '600', color: colors.ink },
});
