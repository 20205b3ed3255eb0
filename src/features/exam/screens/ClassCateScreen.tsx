import { ScrollView, StyleSheet } from 'react-native';
import { JSActivity } from '@/app/host/JSActivity';
import type { Envelope } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { Arrow, Chip, Grid, InitScreen, Text, Touchable } from '@/components/uiKit';
import { getCateAPI } from '../classroomApi';
import { ClassroomBar } from '../components/ClassroomBar';
import { CLASSROOM_MARGIN, ClassroomTitle } from '../components/ClassroomTitle';
import type { ClassBanner, ClassCategory } from '../types';

type State = { dataList?: ClassCategory[]; banner?: ClassBanner };

const GAP = 10;

/** All the classroom's categories. */
export class ClassCateScreen extends InitScreen<'ClassCate', State> {
  override rootStyle() {
    return styles.page;
  }

  override renderHeader() {
    return <ClassroomBar />;
  }

  override getDataByApi() {
    return getCateAPI();
  }

  override onRefreshSuccess({ data }: Envelope<{ category?: ClassCategory[]; banner?: ClassBanner }>) {
    return { dataList: data?.category, banner: data?.banner };
  }

  override renderSuccessBody() {
    const { dataList = [], banner } = this.state;
    return (
      <ScrollView>
        <ClassroomTitle>全部分类</ClassroomTitle>
        <Grid style={styles.grid}>
          {dataList.map(({ _id, name }, index) => (
            <Chip
              key={index}
              text={name}
              style={styles.category}
              onPress={() => navigation.push('CateClassList', { categoryId: _id, name })}
            />
          ))}
        </Grid>
        {banner && (
          <Touchable
            style={[commonStyles.row, styles.banner]}
            onPress={() => JSActivity.go(banner.type ?? '', banner.url ?? '', banner.params)}
          >
            <Text numberOfLines={1} style={styles.bannerTitle}>
              {banner.title}
            </Text>
            <Arrow color={colors.accent} />
          </Touchable>
        )}
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  grid: { gap: GAP, paddingHorizontal: CLASSROOM_MARGIN },
  category: {
    minWidth: Math.floor((windowWidth - 2 * CLASSROOM_MARGIN - 2 * GAP) / 3),
    height: 42,
    borderRadius: 8,
  },
  banner: {
    height: 48,
    marginVertical: 28,
    marginHorizontal: CLASSROOM_MARGIN,
    paddingHorizontal: 14,
    borderRadius: 8,
    backgroundColor: colors.accentPale,
  },
  bannerTitle: { flex: 1, fontSize: 14, color: colors.accent },
});
