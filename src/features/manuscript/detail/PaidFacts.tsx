import { StyleSheet, View } from 'react-native';
import { openProfile } from '@/app/navigation/openProfile';
import type { Manuscript } from '@/app/records/manuscript';
import type { UserInfo } from '@/app/records/user';
import { colors, commonStyles } from '@/components/styles';
import { Avatar, Text, Touchable } from '@/components/uiKit';
import { AuthorName, detailStyles, TagRows } from './detailParts';
import { designerBadge, isSoldToOne } from './detailRules';

interface Props {
  detail: Manuscript;
  viewer: UserInfo;
}

/** Title, price, author and description. A free design, which opens here too, has no price and no stock. */
export function PaidFacts({ detail, viewer }: Props) {
  const { title, tag, stock, price, updated = '', userInfo: author, content } = detail;
  return (
    <View style={detailStyles.block}>
      <Text style={detailStyles.title}>{title}</Text>
      <TagRows tag={tag} label={isSoldToOne(detail) ? '一人一图' : undefined} />
      {(stock !== undefined || price !== undefined) && (
        <View style={[commonStyles.row, styles.spread]}>
          <Text style={styles.stock}>{stock === undefined ? '' : `库存数量：${stock}`}</Text>
          {price !== undefined && <Text style={styles.price}>{`¥${price}`}</Text>}
        </View>
      )}
      <View style={[commonStyles.row, styles.spread]}>
        <View style={styles.rule} />
        <Text style={detailStyles.quiet}>{updated.slice(0, 'YYYY-MM-DD'.length)}</Text>
      </View>
      <Touchable style={styles.author} onPress={() => openProfile(author?.userId)}>
        <Avatar source={author?.avatar} diameter={63} />
        <AuthorName nickname={author?.nickname} badge={designerBadge(author, viewer)} />
        <Text style={detailStyles.quiet}>© 版权归作者所有，请购买后使用</Text>
      </Touchable>
      <Text style={detailStyles.content}>{content}</Text>
      <View style={styles.rule} />
      <Text style={detailStyles.quiet}>* 虚拟电子产品，购买后不支持退款。</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  spread: { justifyContent: 'space-between' },
  stock: { fontSize: 13, color: colors.secondary },
  price: { fontSize: 22, fontWeight: '700', color: colors.red },
  rule: { width: 30, height: 1, backgroundColor: colors.mist },
  author: { alignItems: 'center', gap: 7 },
});
