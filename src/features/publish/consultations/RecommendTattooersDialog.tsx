import { ScrollView, StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { useNav } from '@/app/navigation/ScreenNav';
import { isOne, type RegionCode } from '@/app/records/common';
import type { UserInfo } from '@/app/records/user';
import { BadgeLabel } from '@/assets/badges/BadgeLabel';
import { colors, commonStyles } from '@/components/styles';
import { Avatar, Divider, NameLines, Text, Touchable } from '@/components/uiKit';
import { NoticeCard } from './NoticeCard';

export interface Recommendation {
  userInfo?: UserInfo;
}

interface Props {
  visible: boolean;
  recommendTattooers: Recommendation[];
  region?: RegionCode;
}

function TattooerRow({ userInfo = {} }: Recommendation) {
  return (
    <View style={[commonStyles.row, styles.row]}>
      <Avatar source={userInfo.avatar} diameter={38} />
      <NameLines name={userInfo.nickname} note={userInfo.company?.name}>
        {userInfo.v === 1 && (
          <BadgeLabel kind={isOne(userInfo.bao) ? 'guaranteePill' : 'realNamePill'} style={styles.badge} />
        )}
      </NameLines>
      <Text style={styles.message}>私信</Text>
    </View>
  );
}

/** Shown once a consultation is published. Every way out of it leaves the form. */
export function RecommendTattooersDialog({ visible, recommendTattooers, region }: Props) {
  const nav = useNav();
  const hasAny = recommendTattooers.length > 0;

  function showMore() {
    nav.close(true, () => navigation.push('listRecommendTattooer', { region: String(region ?? '') }));
  }

  return (
    <NoticeCard
      visible={visible}
      title="发布成功"
      button={hasAny ? '更多推荐纹身师' : '知道了'}
      onPress={hasAny ? showMore : nav.close}
      onClose={nav.close}
    >
      <Text style={styles.warning}>
        温馨提示：纹身师主动与您联系时，一定要翻看纹身师以往作品，切勿只贪图价格便宜哦！
      </Text>
      {hasAny && (
        <ScrollView>
          <Touchable activeOpacity={0.8} style={styles.block} onPress={showMore}>
            <Divider />
            <Text style={styles.heading}>同城纹身师推荐</Text>
            {recommendTattooers.map(({ userInfo }, index) => (
              <TattooerRow key={index} userInfo={userInfo} />
            ))}
          </Touchable>
        </ScrollView>
      )}
    </NoticeCard>
  );
}

const styles = StyleSheet.create({
  warning: { fontSize: 13, lineHeight: 20, color: colors.secondary },
  block: { gap: 13 },
  heading: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  row: { gap: 10 },
  message: {
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.accent,
    fontSize: 12,
    lineHeight: 22,
    color: colors.accent,
  },
  badge: { marginLeft: 5 },
});
