/*
 * The voting page: a search row, a banner that leads to the rules, and below them the groups
 * beside the entries of the chosen one. It supplies `VotingScreen` with the home data, the jury's
 * size and the group to open first, while loading and switching groups stay in that base class.
 */
import Search from 'lucide-react-native/icons/search';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { sameId } from '@/app/records/common';
import { FormBody } from '@/components/forms/FormBody';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, IconButton, Input, NetImage, Touchable } from '@/components/uiKit';
import type { VoteHome } from '../voteTypes';
import { getVoteHomeOld } from '../workVoteNewApi';
import { columnStyles, VotingScreen } from './VotingScreen';

/** The server does not tell the size of the current jury. */
const JUDGES = 44;

/**
 * The text is kept here, so typing redraws this row and not the columns below. It leaves the row
 * only when the button is pressed.
 */
function SearchRow() {
  const [keyWord, setKeyWord] = useState('');
  return (
    <View style={[commonStyles.row, styles.search]}>
      <Input
        submitBehavior="submit"
        blurOnSubmit={false}
        placeholder="请输入选手编号、名字或小组名称搜索"
        value={keyWord}
        style={styles.field}
        onChangeText={setKeyWord}
      />
      <IconButton
        icon={Search}
        label="搜索"
        size={20}
        color={colors.white}
        style={styles.searchButton}
        onPress={() => navigation.push('SearchResults', { keyWord })}
      />
    </View>
  );
}

/**
 * The banner alone gives the block its height; the rules button is laid over it and takes no room.
 * `selection_rules` is the address of the picture that the rules page shows.
 */
function AwardBanner({ award_banner, award_banner_button, selection_rules }: VoteHome) {
  return (
    <View>
      <NetImage source={award_banner} style={styles.banner} />
      <Touchable
        accessibilityLabel="评选规则"
        style={styles.rules}
        onPress={() => navigation.push('Rules', { uri: selection_rules })}
      >
        <NetImage source={award_banner_button} style={styles.rulesPicture} />
      </Touchable>
    </View>
  );
}

export class VoteListScreen extends VotingScreen<'VoteList'> {
  override getDataByApi() {
    return getVoteHomeOld();
  }

  /**
   * An ended group decided by votes therefore reads 44位评委 共有44票.
   */
  protected override getJudgesNum() {
    return JUDGES;
  }

  /**
   * A group matching `workVoteId` wins; otherwise `index` decides, which `Number` also accepts as
   * text. An index past the end, such as 99, is passed on as it is, because `afterRef` in the base
   * class turns it into 0.
   */
  protected override getFirstPosition() {
    const { workVoteId, index = 0 } = this.navigationParams;
    const found = this.groups.findIndex((group) => sameId(group.workVoteId, workVoteId));
    return found >= 0 ? found : Number(index);
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="Vantero" />;
  }

  /**
   * Only the banner needs `data`; without it the search row still stands and the column of groups
   * is empty.
   */
  override renderBody() {
    const { data } = this.state;
    return (
      <FormBody contentContainerStyle={commonStyles.grow}>
        <SearchRow />
        {data && <AwardBanner {...data} />}
        <View style={columnStyles.columns}>
          <View style={columnStyles.groups}>{this.renderGroups()}</View>
          <View style={[commonStyles.fill, columnStyles.entries]}>{this.renderEntries()}</View>
        </View>
      </FormBody>
    );
  }
}

const styles = StyleSheet.create({
  search: { height: 50, paddingLeft: 12, backgroundColor: colors.ink },
  field: {
    flex: 1,
    height: 32,
    paddingHorizontal: 14,
    borderRadius: 16,
    fontSize: 13,
    backgroundColor: colors.white,
  },
  searchButton: { width: 46, height: 50 },
  banner: { width: windowWidth, height: (windowWidth * 320) / 750 },
  rules: { position: 'absolute', top: 10, left: 0 },
  rulesPicture: { width: 80, height: 26 },
});
