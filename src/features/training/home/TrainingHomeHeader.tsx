import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { DefaultShopLogo } from '@/assets/placeholders/DefaultShopLogo';
import { Ripples } from '@/assets/training/ornaments';
import { TrainingPicture } from '@/assets/training/TrainingPicture';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Arrow, Avatar, Divider, Strip, Text, Touchable } from '@/components/uiKit';
import { placeText } from '../texts';
import type { Institution, TrainingOverview } from '../types';

const HEADING_HEIGHT = 74;
const STRIP_HEIGHT = 190;
const BANNER_HEIGHT = 112;

/** With institutions in the strip. Scrolled this far, the list has its filter bar at the top. */
export const HOME_HEADER_HEIGHT = 2 * HEADING_HEIGHT + STRIP_HEIGHT + BANNER_HEIGHT;

export function TrainingHomeHeader({ consultNum, companyTraining = [] }: TrainingOverview) {
  return (
    <View>
      <Heading title="推荐签约培训机构" subtitle="经过层层筛选，保证师资水平" />
      {companyTraining.length > 0 && (
        <Strip contentContainerStyle={styles.strip}>
          {companyTraining.map((institution, place) => (
            <InstitutionTile key={place} institution={institution} />
          ))}
        </Strip>
      )}
      <Touchable activeOpacity={0.85} onPress={() => navigation.push('ConsultingList')}>
        <Heading title="招生信息" subtitle="官方签约保障，保证学习安全" />
        <View style={[commonStyles.row, styles.banner]}>
          <Ripples size={190} color={colors.muted} style={styles.bannerOrnament} />
          <View style={styles.bannerTexts}>
            <Text style={styles.bannerTitle}>爱好者发布了求学咨询</Text>
            <Text style={styles.count}>{`已有${consultNum ?? 0}条信息`}</Text>
            <View style={[commonStyles.row, styles.look]}>
              <Text style={styles.lookText}>立即查看</Text>
              <Arrow size={13} color={colors.white} />
            </View>
          </View>
          <TrainingPicture subject="learner" size={78} />
        </View>
      </Touchable>
    </View>
  );
}

function Heading({ title, subtitle }: { title: string; subtitle: string }) {
  return (
    <View style={styles.heading}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.grey}>{subtitle}</Text>
    </View>
  );
}

function InstitutionTile({ institution }: { institution: Institution }) {
  const { companyId, logo, name, teacherName = '' } = institution;
  return (
    <Touchable
      style={[commonStyles.center, styles.tile]}
      onPress={() => navigation.push('Institution', { companyId })}
    >
      <Avatar source={logo} diameter={60} defSource={DefaultShopLogo} />
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <Text numberOfLines={1} style={styles.teacher}>{`主讲老师：${teacherName}`}</Text>
      <Divider />
      <Text numberOfLines={1} style={styles.grey}>
        {placeText(institution)}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  heading: { height: HEADING_HEIGHT, justifyContent: 'center', gap: 4, paddingHorizontal: pageMargin2 },
  title: { fontSize: 19, fontWeight: 'bold', color: colors.ink },
  grey: { fontSize: 12, color: colors.muted },
  strip: { height: STRIP_HEIGHT, gap: 10, paddingHorizontal: pageMargin2, paddingBottom: 6 },
  tile: { width: 142, gap: 9, paddingHorizontal: 10, borderRadius: 10, backgroundColor: colors.white },
  name: { fontSize: 15, fontWeight: '600', color: colors.ink },
  teacher: { fontSize: 12, color: colors.secondary },
  banner: {
    height: BANNER_HEIGHT,
    marginHorizontal: pageMargin2,
    paddingHorizontal: 18,
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: colors.slate,
  },
  bannerOrnament: { position: 'absolute', top: -39, right: -38 },
  bannerTexts: { flex: 1, alignItems: 'flex-start', gap: 5 },
  bannerTitle: { fontSize: 16, fontWeight: 'bold', color: colors.white },
  count: { fontSize: 13, color: colors.cream },
  look: {
    height: 24,
    marginTop: 3,
    paddingLeft: 11,
    paddingRight: 6,
    borderRadius: 12,
    backgroundColor: colors.accent,
  },
  lookText: { fontSize: 12, fontWeight: '600', color: colors.white },
});
