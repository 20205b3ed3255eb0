/*
 * Lays out the full view of an employment post as a scrolling page: a card with the poster and the
 * key facts, then sections for the text, the pictures and, for a recruitment with a company, the
 * map. The post's type picks headings and fields. All data comes in through the post, and nothing
 * is loaded or stored here.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { EmploymentPost } from '@/app/records/employment';
import { FeedType } from '@/app/records/feed';
import { feedMessageCreateDD } from '@/components/format';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Divider, Text } from '@/components/uiKit';
import { CountImageGrid } from '../components/CountImageGrid';
import { asJobSeeker, JobUserHeader } from '../components/JobUserHeader';
import { ShopMap } from './ShopMap';

interface Props {
  post: EmploymentPost;
}

/**
 * The value takes the width that the label leaves, so long text wraps beside the label and not
 * under it.
 */
function Fact({ label, value, stressed }: { label: string; value?: string; stressed?: boolean }) {
  return (
    <View style={styles.fact}>
      <Text style={styles.label}>{label}</Text>
      <Text style={[styles.value, stressed && styles.stressed]}>{value}</Text>
    </View>
  );
}

/**
 * Indents only its heading; the content has to bring its own side margins, as the paragraph and
 * the picture grid do.
 */
function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View>
      <Text accessibilityRole="header" style={styles.heading}>
        {title}
      </Text>
      {children}
    </View>
  );
}

/**
 * Passes neither a count nor a press handler, so the grid shows all the pictures without a cover
 * and a tap opens the viewer.
 */
const JobImageGrid = ({ images = [] }: { images?: string[] }) => (
  <CountImageGrid images={images} column={3} imgDivider={4} imgRadius={4} style={styles.inset} />
);

export function JobDetailBody({ post }: Props) {
  const { userInfo, companyInfo } = post;
  const isWish = post.type === FeedType.jobWish;
  // Not simply the opposite of `isWish`: a post of some third type would get the work-experience
  // wording, but keep its poster's company and unmasked name.
  const isRecruitment = post.type === FeedType.recruitment;
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.band} />
      <View style={styles.card}>
        <View style={commonStyles.row}>
          <View style={commonStyles.fill}>
            {userInfo && (
              <JobUserHeader userInfo={isWish ? asJobSeeker(userInfo) : userInfo} hideName={isWish} />
            )}
          </View>
          <Text style={styles.time}>{feedMessageCreateDD(post.created)}</Text>
        </View>
        <Divider style={styles.rule} />
        <Fact label="职位" value={post.employmentTypeDesc} />
        <Fact label="城市" value={post.employmentCity} />
        <Fact label="薪资" value={post.employmentSalary} stressed />
      </View>
      <Section title={isRecruitment ? '职位要求' : '工作经验'}>
        <Text style={[styles.inset, styles.paragraph]}>
          {isRecruitment ? post.employmentDesc : post.employmentResume}
        </Text>
      </Section>
      <Section title={isRecruitment ? '店铺环境' : '代表作品'}>
        <JobImageGrid images={post.image_urls} />
      </Section>
      {isRecruitment && companyInfo && (
        <Section title="店铺地址">
          <ShopMap shop={companyInfo} />
        </Section>
      )}
    </ScrollView>
  );
}

/**
 * The band is positioned absolutely, so it takes no part in the page's gap and scrolls along with
 * it. It is drawn before the card and so lies behind it: the card starts at 8 of the band's 80 and
 * covers the rest between its side margins.
 */
const styles = StyleSheet.create({
  page: { gap: 24, paddingBottom: 44 },
  band: { position: 'absolute', top: 0, left: 0, right: 0, height: 80, backgroundColor: colors.accent },
  card: {
    gap: 10,
    marginTop: 8,
    marginHorizontal: pageMargin2,
    padding: pageMargin2,
    borderRadius: 10,
    backgroundColor: colors.white,
    boxShadow: '0 3px 14px rgba(0,0,0,0.1)',
  },
  time: { fontSize: 11, color: colors.muted },
  rule: { marginVertical: 4 },
  fact: { flexDirection: 'row', gap: 14 },
  label: { fontSize: 14, lineHeight: 21, color: colors.muted },
  value: { flex: 1, fontSize: 14, lineHeight: 21, color: colors.ink },
  stressed: { fontWeight: 'bold', color: colors.accent },
  heading: { marginLeft: pageMargin2, marginBottom: 12, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  inset: { marginLeft: pageMargin2, marginRight: pageMargin2 },
  paragraph: { fontSize: 14, lineHeight: 23 },
});
