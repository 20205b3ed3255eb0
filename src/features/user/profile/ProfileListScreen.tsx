import { createRef, type ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { isStaff, isTattoo } from '@/app/roles';
import { WINDOW_SIZE } from '@/components/screens/ListScreen';
import { LoadFailure } from '@/components/screens/LoadStates';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { EmptyState, NavBar, Text, type Row, type ScrollEvent } from '@/components/uiKit';
import { Heading, OrderSwitch, UploadWorkButton, WorksHeading } from './headings';
import { fillThreshold } from './layout';
import { ProfileBackground } from './ProfileBackground';
import { ProfileDataScreen } from './ProfileDataScreen';
import type { ProfileRow } from './profileLists';
import { PictureSetsRow, PostRow, WorksRow } from './rows';
import { UserTabBar } from './UserTabBar';

const INFO_ROWS: ProfileRow[] = [{ kind: 'info' }];
const EXAM_SCROLL_DELAY_MS = 500;

/** A profile's one scrolling list: the header, the tabs with their heading, and the current tab's rows. */
export abstract class ProfileListScreen extends ProfileDataScreen {
  private readonly list = createRef<FlatList<ProfileRow>>();
  private firstRowOffset = 0;
  private finishShowExam = false;

  protected abstract renderUserHeader(): ReactNode;

  protected abstract renderInfoTab(): ReactNode;

  /** The administrators' entry. */
  protected abstract renderManager(): ReactNode;

  override componentDidUpdate() {
    this.scrollToExam();
  }

  override rootStyle() {
    return styles.page;
  }

  // Until the record is here, the header shows what the opener knew of the user.
  override renderBody() {
    if (this.state.initiateState !== -1) return this.renderSuccessBody();
    return (
      <>
        <View style={styles.barGround}>
          <ProfileBackground />
        </View>
        <LoadFailure onRetry={this.reInit} />
      </>
    );
  }

  override renderSuccessBody() {
    if (this.state.userInfo.cancel) {
      return (
        <>
          {this.renderUserHeader()}
          <EmptyState top={30} kind="locked" text="此用户已注销账号" />
        </>
      );
    }
    return (
      <FlatList
        ref={this.list}
        data={this.rows}
        extraData={this.state}
        keyExtractor={(_, index) => String(index)}
        renderItem={this.renderItem}
        ListHeaderComponent={
          <View onLayout={({ nativeEvent }) => (this.firstRowOffset = nativeEvent.layout.height)}>
            {this.renderUserHeader()}
            {this.renderTabs(false)}
            {this.renderEmpty()}
          </View>
        }
        scrollEventThrottle={16}
        onScroll={this._onScroll}
        onEndReached={this._onLoadMore}
        onEndReachedThreshold={0.2}
        windowSize={WINDOW_SIZE}
      />
    );
  }

  protected get isMine() {
    return !!this.navigationParams.isMine;
  }

  /** The tab bar and the current tab's heading: in the list, or their copy in the top bar. */
  protected renderTabs(isFloating: boolean) {
    const { userInfo, tabIndex, tagList, selectTag, selectType } = this.state;
    const manager = !isFloating && this.renderManager();

    if (!isTattoo(userInfo)) {
      return (
        <View style={styles.ruled}>
          <Heading title="全部动态" count={userInfo.feedNum}>
            {manager}
          </Heading>
          {!isFloating && isStaff(this.ownerInfo) && (
            <Text style={styles.userId}>userId：{userInfo.userId}</Text>
          )}
        </View>
      );
    }

    const kind = this.currentKind;
    const hasRows = this.rows.length > 0;
    return (
      <>
        <View style={[commonStyles.row, styles.ruled, styles.tabs]}>
          <UserTabBar
            data={userInfo}
            tabIndex={tabIndex}
            isMine={this.isMine}
            onTabChange={this._onTabChange}
          />
          {manager}
        </View>
        {kind === 'posts' && (
          <Heading title="发布条数" count={userInfo.feedNum}>
            {hasRows && <OrderSwitch order={selectType} onChoose={this.chooseOrder} />}
          </Heading>
        )}
        {kind === 'works' && this.isMine && !isFloating && <UploadWorkButton />}
        {kind === 'works' && (hasRows || isFloating || selectTag !== null) && (
          <WorksHeading user={userInfo} tagList={tagList} selectTag={selectTag} onChoose={this.chooseTag} />
        )}
      </>
    );
  }

  private get rows() {
    const kind = this.currentKind;
    return kind === 'info' ? INFO_ROWS : this.state.lists[kind].rows;
  }

  private renderEmpty() {
    const kind = this.currentKind;
    if (kind === 'info' || this.rows.length > 0) return null;
    if (this.state.lists[kind].hasFailed) return <LoadFailure onRetry={() => this.startOver(kind)} />;
    if (kind === 'pictureSets') return <EmptyState top={30} kind="collection" text="还没有创建图集" />;
    if (!this.state.lists[kind].isAnswered) return null;
    return kind === 'works' ? (
      <EmptyState top={30} kind="pictures" text="还没有作品" />
    ) : (
      <EmptyState top={30} kind="posts" text="还没有动态" />
    );
  }

  private readonly renderItem = ({ item }: Row<ProfileRow>) => {
    if (item.kind === 'posts') return <PostRow post={item.post} isMine={this.isMine} />;
    if (item.kind === 'works') return <WorksRow works={item.works} isMine={this.isMine} />;
    if (item.kind === 'pictureSets') return <PictureSetsRow sets={item.sets} />;
    return <>{this.renderInfoTab()}</>;
  };

  private readonly _onScroll = ({ nativeEvent: { contentOffset } }: ScrollEvent) => {
    const threshold = fillThreshold(this.state.userInfo);
    const isBarFilled = contentOffset.y >= threshold;
    if (isBarFilled !== this.state.isBarFilled) this.setState({ isBarFilled });
  };

  private scrollToExam() {
    if (!this.navigationParams.showExam || this.finishShowExam || this.state.tabIndex !== 0) return;
    this.finishShowExam = true;
    this.after(EXAM_SCROLL_DELAY_MS, () =>
      this.list.current?.scrollToOffset({ offset: this.firstRowOffset }),
    );
  }
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  barGround: { height: NavBar.totalHeight },
  ruled: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.line },
  tabs: { paddingHorizontal: pageMargin2 },
  userId: {
    marginTop: -8,
    marginBottom: 10,
    marginHorizontal: pageMargin2,
    fontSize: 12,
    color: colors.muted,
  },
});
