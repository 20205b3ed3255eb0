import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { openProfile } from '@/app/navigation/openProfile';
import type { Company } from '@/app/records/company';
import type { PictureSet } from '@/app/records/pictureSet';
import type { UserInfo } from '@/app/records/user';
import { regionName } from '@/app/regions';
import { ShopBadge } from '@/assets/badges/ShopBadge';
import { DefaultShopLogo } from '@/assets/placeholders/DefaultShopLogo';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { Avatar, Text, Touchable } from '@/components/uiKit';
import { CircleIcon } from '../components/CircleIcon';
import { FactPair } from '../components/FactPair';
import { INDENT } from '../components/indentedCard';
import { openPictureSet, StackedCover } from '../components/setParts';

const PICTURE_SIZE = 36;

export const openShop = (shop: Company | undefined) =>
  navigation.push('RNShop', { companyId: shop?.companyId });

/** What somebody did, after their name. */
export function ActionText({ children }: { children?: string }) {
  return children ? <Text style={styles.action}>{children}</Text> : null;
}

export function SetFacts({ set }: { set?: PictureSet }) {
  return <FactPair first={`${set?.pictureCount ?? 0}张图`} second={`${set?.visitCount ?? 0}浏览`} />;
}

type HeaderProps = { picture: ReactNode; title?: string; afterTitle?: ReactNode; children: ReactNode };

function Header({ picture, title = '', afterTitle, children }: HeaderProps) {
  return (
    <View style={[commonStyles.row, styles.header]}>
      <View style={styles.picture}>{picture}</View>
      <View style={styles.texts}>
        <View style={commonStyles.row}>
          <Text numberOfLines={1} style={styles.title}>{`“${title}”`}</Text>
          {afterTitle}
        </View>
        {children}
      </View>
    </View>
  );
}

export function SetHeader({ set, action }: { set?: PictureSet; action?: string }) {
  const cover = (
    <Touchable accessibilityLabel="查看图集" onPress={() => openPictureSet(set)}>
      <StackedCover cover={set?.cover} size={PICTURE_SIZE} />
    </Touchable>
  );
  return (
    <Header picture={cover} title={set?.title} afterTitle={<ActionText>{action}</ActionText>}>
      <SetFacts set={set} />
    </Header>
  );
}

export function ShopHeader({ shop, action }: { shop?: Company; action?: string }) {
  const logo = <Avatar source={shop?.logo} defSource={DefaultShopLogo} diameter={PICTURE_SIZE} />;
  const afterTitle = (
    <>
      {shop && <ShopBadge shop={shop} style={styles.shopLabel} />}
      <ActionText>{action}</ActionText>
    </>
  );
  return (
    <Touchable onPress={() => openShop(shop)}>
      <Header picture={logo} title={shop?.name} afterTitle={afterTitle}>
        <FactPair first={regionName(shop?.city)} second={regionName(shop?.area)} />
      </Header>
    </Touchable>
  );
}

type SourceProps = {
  label: string;
  title?: string;
  pictures?: string[];
  author?: UserInfo;
  onOpen: () => unknown;
};

/** The circle or Q&A topic in which a post appeared, and who wrote it. */
export function SourceHeader({ label, title, pictures, author, onOpen }: SourceProps) {
  const picture = (
    <Touchable accessibilityLabel={label} onPress={onOpen}>
      <CircleIcon pictures={pictures} size={PICTURE_SIZE} />
    </Touchable>
  );
  return (
    <Header picture={picture} title={title}>
      <Touchable style={[commonStyles.row, styles.author]} onPress={() => openProfile(author?.userId)}>
        <Avatar source={author?.avatar} diameter={15} />
        <Text numberOfLines={1} style={styles.authorText}>{`${author?.nickname ?? ''} 发布了`}</Text>
      </Touchable>
    </Header>
  );
}

const styles = StyleSheet.create({
  header: { paddingRight: 15 },
  picture: { width: INDENT, alignItems: 'flex-start', paddingLeft: 15 },
  texts: { flex: 1, gap: 4 },
  title: {
    flexShrink: 1,
    maxWidth: windowWidth / 2,
    fontSize: 14,
    fontWeight: '500',
    color: colors.text,
  },
  shopLabel: { marginLeft: 3 },
  action: { flexShrink: 0, marginLeft: 6, fontSize: 13, color: colors.muted },
  author: { alignSelf: 'flex-start', gap: 5 },
  authorText: { flexShrink: 1, fontSize: 12, color: colors.muted },
});
