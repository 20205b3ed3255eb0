import { StyleSheet } from 'react-native';
import { openProfile } from '@/app/navigation/openProfile';
import { colors, pageBgColor } from '@/components/styles';
import { CommonWithoutBottomLineNavBar } from '@/components/uiKit';
import { CELL_GAP, ManuscriptWaterfall } from '../components/ManuscriptWaterfall';
import { getFeedsManuscriptListAPI, getManuscriptListAPI, getUserFreeManuscriptListAPI } from '../listApi';
import { ManuscriptListType } from '../types';

/** One category, newest first. */
export class MSCatalogueTwiceScreen extends ManuscriptWaterfall<'MSCatalogueTwice'> {
  override getDataByApi(isMore: boolean, offset: number) {
    const { name } = this.navigationParams;
    if (!name) return getManuscriptListAPI(ManuscriptListType.newest, offset);
    return getFeedsManuscriptListAPI(ManuscriptListType.newest, name, isMore ? offset : undefined);
  }

  override renderHeader() {
    return (
      <CommonWithoutBottomLineNavBar back bottomLine title={this.navigationParams.name} style={styles.bar} />
    );
  }

  override flatListStyle() {
    return styles.list;
  }

  override renderListFooter() {
    return null;
  }
}

export class UserManuscriptListScreen extends ManuscriptWaterfall<'UserManuscriptList'> {
  override getDataByApi(_isMore: boolean, offset: number) {
    return getUserFreeManuscriptListAPI(this.navigationParams.userId, offset);
  }

  override renderHeader() {
    const { userId, nickname = '' } = this.navigationParams;
    return (
      <CommonWithoutBottomLineNavBar
        back
        title={`${nickname}的手稿`}
        titleStyle={styles.besideLink}
        style={styles.bar}
        rightTitle="Ta的主页"
        rightTitleStyle={styles.link}
        rightEvent={() => openProfile(userId)}
      />
    );
  }
}

const styles = StyleSheet.create({
  bar: { backgroundColor: pageBgColor },
  list: { paddingTop: CELL_GAP },
  besideLink: { marginHorizontal: 32 },
  link: { color: colors.accent },
});
