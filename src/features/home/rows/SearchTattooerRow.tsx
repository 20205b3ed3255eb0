import Flame from 'lucide-react-native/icons/flame';
import { StyleSheet, View } from 'react-native';
import type { SearchTattooer } from '@/app/api/search';
import { palette } from '@/assets/palette';
import { wholeNumber } from '@/components/format';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Avatar, Text, Touchable } from '@/components/uiKit';
import { openProfile } from '@/features/feed/actions/open';
import { ApproveBadgeLinks } from '@/features/user/components/ApproveBadgeLinks';

interface Props {
  item: SearchTattooer;
}

export function SearchTattooerRow({ item: { userInfo, hot } }: Props) {
  return (
    <Touchable
      holdsButtons
      style={[commonStyles.row, styles.row]}
      onPress={() => openProfile(userInfo?.userId)}
    >
      <Avatar source={userInfo?.avatar} diameter={44} />
      <View style={commonStyles.fill}>
        <View style={commonStyles.row}>
          <Text numberOfLines={1} style={styles.name}>
            {userInfo?.nickname}
          </Text>
          <ApproveBadgeLinks userInfo={userInfo} />
        </View>
        <Text numberOfLines={1} style={styles.shop}>
          {userInfo?.company ? userInfo.company.name : '无店铺'}
        </Text>
      </View>
      {hot != null && (
        <View style={commonStyles.row}>
          <Flame size={14} color={palette.red} fill={palette.brandSoft} />
          <Text style={styles.heat}>{wholeNumber(hot)}</Text>
        </View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { height: 65, gap: 10, paddingHorizontal: pageMargin2, backgroundColor: colors.white },
  name: { flexShrink: 1, fontSize: 15, fontWeight: '500', color: colors.ink },
  shop: { marginTop: 3, fontSize: 12, color: colors.muted },
  heat: { marginLeft: 2, fontSize: 13, color: palette.red },
});
