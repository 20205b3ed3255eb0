import Flame from 'lucide-react-native/icons/flame';
import { StyleSheet, View } from 'react-native';
import type { SearchTattooer } from '@/app/api/search';
import { openProfile } from '@/app/navigation/openProfile';
import { ApproveBadgeLinks } from '@/components/approval/ApproveBadgeLinks';
import { wholeNumber } from '@/components/countFormat';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Avatar, NameLines, Text, Touchable } from '@/components/uiKit';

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
      <NameLines name={userInfo?.nickname} note={userInfo?.company ? userInfo.company.name : '无店铺'}>
        <ApproveBadgeLinks userInfo={userInfo} />
      </NameLines>
      {hot != null && (
        <View style={commonStyles.row}>
          <Flame size={14} color={colors.red} fill={colors.accentSoft} />
          <Text style={styles.heat}>{wholeNumber(hot)}</Text>
        </View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { height: 65, gap: 10, paddingHorizontal: pageMargin2, backgroundColor: colors.white },
  heat: { marginLeft: 2, fontSize: 13, color: colors.red },
});
