/*
 * Turns a subclass's title and strings into a page of rows. A tap hands the choice to `announce`
 * and then closes the page, which itself remembers nothing of the choice.
 */
import { StyleSheet, View } from 'react-native';
import type { RouteName } from '@/app/navigation/routeParams';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import {
  Body,
  CommonWithoutBottomLineNavBar,
  Divider,
  Text,
  Touchable,
  WhiteScreen,
} from '@/components/uiKit';

export interface OptionList {
  title: string;
  options: string[];
  /** Shown after the first option, and not handed on. */
  firstNote?: string;
  /** Hands the choice to the open forms. */
  announce: (code: number, text: string) => void;
}

/** A short fixed list. A tap announces the option and goes back. */
export abstract class OptionsScreen<Route extends RouteName> extends WhiteScreen<Route> {
  /**
   * Asked for by the header, by the body and again on a tap, so it should give the same list each
   * time. The texts must differ, since they are the keys of the rows.
   */
  protected abstract getOptionList(): OptionList;

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title={this.getOptionList().title} />;
  }

  override renderBody() {
    const { options, firstNote } = this.getOptionList();
    return (
      <Body>
        {options.map((text, place) => (
          <View key={text}>
            <Touchable style={[commonStyles.row, styles.row]} onPress={() => this.choose(place + 1, text)}>
              <Text style={styles.text}>{text}</Text>
              {place === 0 && !!firstNote && <Text style={styles.note}>{firstNote}</Text>}
            </Touchable>
            <Divider inset={pageMargin2} />
          </View>
        ))}
      </Body>
    );
  }

  /**
   * Codes count from 1 in list order, so the third option announces 3, and moving an option
   * changes its code. Once `isGone` is set, a further tap neither announces nor closes again.
   */
  private choose(code: number, text: string) {
    if (this.nav.isGone) return;
    this.getOptionList().announce(code, text);
    this.close();
  }
}

const styles = StyleSheet.create({
  row: { height: 57, paddingHorizontal: pageMargin2 },
  text: { fontSize: 15, color: colors.ink },
  note: { fontSize: 13, color: colors.muted },
});
