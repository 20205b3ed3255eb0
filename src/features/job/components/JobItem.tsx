import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { passesLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import type { EmploymentPost } from '@/app/records/employment';
import { FeedType } from '@/app/records/feed';
import { BadgeLabel } from '@/assets/badges/BadgeLabel';
import { colors, commonStyles, pageBgColor } from '@/components/styles';
import { Divider, PillButton, Text, Touchable } from '@/components/uiKit';
import { CountImageGrid } from './CountImageGrid';
import { JobCityLabel } from './JobCityLabel';
import { JobUserHeader } from './JobUserHeader';

interface Props {
  data: EmploymentPost;
  /** Without it the name of somebody who seeks a job is masked. */
  notHideName?: boolean;
  showContactBtn?: boolean;
  onContact?: (post: EmploymentPost) => unknown;
}

const MARGIN = 12;

function Line({ label, value, style }: { label: string; value?: string; style?: StyleProp<TextStyle> }) {
  return (
    <Text style={styles.line}>
      {`${label}   `}
      <Text style={style}>{value}</Text>
    </Text>
  );
}

/** The card of a recruitment post or a job wish. */
export const JobItem = memo(function JobItem({ data, notHideName, showContactBtn = true, onContact }: Props) {
  const { _id, userInfo, image_urls: images = [] } = data;
  const isWish = data.type === FeedType.jobWish;
  const isRecruitment = data.type === FeedType.recruitment;
  const column = isWish ? 3 : 4;

  const open = () => passesLogin() && navigation.push('JobDetail', { _id, showManagerBtn: false });

  return (
    <Touchable holdsButtons activeOpacity={1} style={styles.card} onPress={open}>
      {userInfo && (
        <View style={[commonStyles.row, styles.poster]}>
          <JobUserHeader
            userInfo={isWish ? { ...userInfo, company: { name: '求职中' } } : userInfo}
            hideName={isWish && !notHideName}
            style={commonStyles.fill}
          />
          {showContactBtn && (
            <PillButton
              text="联系方式"
              color={colors.ink}
              style={styles.contact}
              onPress={() => onContact?.(data)}
            />
          )}
        </View>
      )}
      <Divider inset={MARGIN} />
      <View style={styles.lines}>
        <Line label="职位" value={data.employmentTypeDesc} style={styles.bold} />
        <Line label={isRecruitment ? '待遇' : '薪资'} value={data.employmentSalary} style={styles.pay} />
        {isWish && <Line label="城市" value={data.employmentCity} />}
        {isRecruitment ? (
          <Line label="要求" value={data.employmentDesc} />
        ) : (
          <Line label="经验" value={data.employmentResume} />
        )}
      </View>
      {images.length > 0 && (
        <CountImageGrid
          images={images.slice(0, column)}
          count={images.length - column}
          column={column}
          imgDivider={3}
          imgRadius={4}
          style={styles.pictures}
          onImagePress={open}
        />
      )}
      <View style={[commonStyles.row, styles.foot]}>
        {!!data.topped && <BadgeLabel kind="topped" />}
        {userInfo && <JobCityLabel cityCode={userInfo.city} areaCode={userInfo.area} />}
      </View>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  card: { borderTopWidth: 8, borderTopColor: pageBgColor, backgroundColor: colors.white },
  poster: { padding: MARGIN },
  contact: { width: 76 },
  lines: { gap: 6, margin: MARGIN },
  line: { fontSize: 14, lineHeight: 21, color: colors.muted },
  bold: { fontWeight: 'bold' },
  pay: { fontWeight: 'bold', color: colors.accent },
  pictures: { marginLeft: MARGIN, marginRight: MARGIN },
  foot: { justifyContent: 'flex-end', gap: 8, padding: MARGIN },
});
