/*
 * A one-line bar that advertises super membership, and opens the membership page wherever it is
 * pressed. All three props are optional, and each has a text or amount to fall back on.
 */
import Crown from 'lucide-react-native/icons/crown';
import { StyleSheet } from 'react-native';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Arrow, Text, Touchable } from '@/components/uiKit';
import { openMembership } from '../membership';

/**
 * An omitted `price` becomes 3888, while a 0 is shown as ￥0. The two titles fall back on an empty
 * string as well, because they are tested with `||`. The price is printed as given, without the
 * conversion that amounts in tenths need.
 */
interface Props {
  /** In yuan. */
  price?: number | string;
  title?: string;
  rightTitle?: string;
}

/** What super membership saves, and the way to it. */
export function SuperMemberTipBar({ price = 3888, title, rightTitle }: Props) {
  return (
    <Touchable activeOpacity={0.9} style={[commonStyles.row, styles.bar]} onPress={openMembership}>
      <Crown size={15} color={colors.cream} fill={colors.cream} />
      <Text numberOfLines={2} style={styles.title}>
        {title || '开通超级会员，预计每年立省'}
      </Text>
      <Text style={styles.price}>{`￥${price}`}</Text>
      <Text style={styles.link}>{rightTitle || '免费开通'}</Text>
      <Arrow size={13} color={colors.cream} />
    </Touchable>
  );
}

/**
 * The price takes up the free width, which pushes the link and arrow to the right end; only the
 * title gives way when space is short.
 */
const styles = StyleSheet.create({
  bar: { height: 38, paddingLeft: pageMargin2, paddingRight: 10, backgroundColor: colors.slate },
  title: { flexShrink: 1, marginLeft: 6, fontSize: 12, lineHeight: 15, color: colors.white },
  price: { flexGrow: 1, flexShrink: 0, marginRight: 4, fontSize: 13, fontWeight: '700', color: '#ff7a45' },
  link: { flexShrink: 0, fontSize: 12, color: colors.cream },
});
