/*
 * Renders the labelled lines of an employment post and, if it has pictures, a single row of them.
 * The post's type picks the labels, the fields and the number of columns. Picture taps and the
 * extra width pass straight through to the grid.
 */
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import type { EmploymentPost } from '@/app/records/employment';
import { FeedType } from '@/app/records/feed';
import { colors } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { CountImageGrid } from './CountImageGrid';

interface Props {
  post: EmploymentPost;
  /** Adds the places of a job wish. */
  showCity?: boolean;
  payColor?: string;
  /** What the card's own margins take from the window's width. */
  spaceWide?: number;
  onImagePress: () => unknown;
}

const MARGIN = 12;

/**
 * The value is nested in the label's text, so a long one wraps as part of the same paragraph.
 */
function Line({ label, value, style }: { label: string; value?: string; style?: StyleProp<TextStyle> }) {
  return (
    <Text style={styles.line}>
      {`${label}   `}
      <Text style={style}>{value}</Text>
    </Text>
  );
}

/** What a card tells of its post: the labelled lines, and one row of pictures. */
export function JobSummary({ post, showCity, payColor = colors.accent, ...grid }: Props) {
  const { image_urls: images = [] } = post;
  const isWish = post.type === FeedType.jobWish;
  const isRecruitment = post.type === FeedType.recruitment;
  // Also the number of pictures shown. A wish with 8 shows 3 and covers the last with +5; with 2
  // the count is -1, and the grid draws no cover.
  const column = isWish ? 3 : 4;
  return (
    <>
      <View style={styles.lines}>
        <Line label="职位" value={post.employmentTypeDesc} style={styles.bold} />
        <Line
          label={isRecruitment ? '待遇' : '薪资'}
          value={post.employmentSalary}
          style={[styles.bold, { color: payColor }]}
        />
        {isWish && showCity && <Line label="城市" value={post.employmentCity} />}
        {isRecruitment ? (
          <Line label="要求" value={post.employmentDesc} />
        ) : (
          <Line label="经验" value={post.employmentResume} />
        )}
      </View>
      {images.length > 0 && (
        <CountImageGrid
          {...grid}
          images={images.slice(0, column)}
          count={images.length - column}
          column={column}
          imgDivider={3}
          imgRadius={4}
          style={styles.pictures}
        />
      )}
    </>
  );
}

/**
 * The grid doubles the `marginLeft` of `pictures` to size its cells, so both margins must stay
 * equal.
 */
const styles = StyleSheet.create({
  lines: { gap: 6, margin: MARGIN },
  line: { fontSize: 14, lineHeight: 21, color: colors.muted },
  bold: { fontWeight: 'bold' },
  pictures: { marginLeft: MARGIN, marginRight: MARGIN },
});
