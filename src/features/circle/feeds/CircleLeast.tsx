/*
 * Lists the latest posts and, for users who are not tourists, a switch between everybody and fans.
 * The chosen index lives in state: select changes it and asks for the list again, and getDataByApi
 * turns it into the fansOnly flag of each request.
 */
import { StyleSheet, View } from 'react-native';
import { getLatestFeedsAPI } from '@/app/api/feedLists';
import { isTourist } from '@/app/roles';
import { colors } from '@/components/styles';
import { PillButton } from '@/components/uiKit';
import { FeedsWithAdScreen } from './FeedsWithAdScreen';
import { BlockLocation } from './rows';

type Props = {
  /** Its page in the square. */
  index?: number;
};
type State = { selectedIndex: number };

const AUTHORS = ['全部', '爱好者'];
/**
 * A position in AUTHORS, so it must follow any change of order there.
 */
const FANS_ONLY = 1;

/** The latest posts, of everybody or of fans alone. */
export class CircleLeast extends FeedsWithAdScreen<'CircleLeast', State, Props> {
  override getInitState(): State {
    return { selectedIndex: 0 };
  }

  override blockLocation() {
    return BlockLocation.latest;
  }

  override reloadIndex() {
    // Without an index this is undefined, so a CircleReload that names a page does not reload the
    // list.
    return this.props.index;
  }

  override getDataByApi(isMore?: boolean) {
    // Tourists get no switch, and this check keeps the flag false for them whatever the index is.
    const fansOnly = this.state.selectedIndex === FANS_ONLY && !isTourist(this.ownerInfo);
    return getLatestFeedsAPI(isMore ? { time: this.lastFeed?.updated } : undefined, !isMore, fansOnly);
  }

  override renderHeader() {
    if (isTourist(this.ownerInfo)) return null;
    return (
      <View style={styles.switch}>
        {AUTHORS.map((text, index) => (
          <PillButton
            key={text}
            text={text}
            quiet={index !== this.state.selectedIndex}
            onPress={() => this.select(index)}
          />
        ))}
      </View>
    );
  }

  override cardOptions() {
    return { showCount: false };
  }

  private select(selectedIndex: number) {
    this.setState({ selectedIndex });
    this.requery();
  }
}

const styles = StyleSheet.create({
  switch: {
    flexDirection: 'row',
    gap: 10,
    paddingVertical: 8,
    paddingHorizontal: 15,
    backgroundColor: colors.white,
  },
});
