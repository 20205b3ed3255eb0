/*
 * Shows help questions as a list in sections, one level at a time. The top level loads its
 * sections from the server and offers a chat with support below them. A press on a question with
 * further questions pushes this same screen with those as params, and other questions open a web
 * page. The presence of the subList param is what tells the levels apart.
 */
import { SectionList, StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { SettingRow } from '@/components/forms/SettingRow';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Divider, FooterBar, PillButton, Screen, Text } from '@/components/uiKit';
import { serviceUserId } from '@/app/host/hostPages';
import { getCommonProblemAPI, type FaqEntry, type FaqSection } from '../helpApi';

interface State {
  list: FaqSection[];
}

/**
 * An entry named A with questions x and y opens a level titled A, with one section A that holds x
 * and y. An empty subList counts as none, so such an entry opens its web page.
 */
function _clickItem({ name, url = '', subList }: FaqEntry) {
  if (subList?.length)
    navigation.push('CommonQuestion', { subList: [{ key: name, data: subList }], title: name });
  else navigation.push('WebView', { uri: url, title: name });
}

/**
 * Without a support user id the press does nothing.
 */
function _goChat() {
  const userId = serviceUserId();
  if (userId) navigation.push('Chat', { userId });
}

function SectionHeader({ title }: { title?: string }) {
  return (
    <>
      <View style={[commonStyles.row, styles.heading]}>
        <View style={styles.bar} />
        <Text style={styles.title}>{title}</Text>
      </View>
      <Divider />
    </>
  );
}

/** The help centre. The top level loads the questions; a deeper level is handed its own. */
export class CommonQuestionScreen extends Screen<'CommonQuestion', State> {
  /**
   * A deeper level can draw its questions at once. The top level starts empty and fills when its
   * request returns.
   */
  override getInitState() {
    return { list: this.navigationParams.subList ?? [] };
  }

  override onMount() {
    if (this.isTopLevel) void this._getData();
  }

  override getHeaderProps() {
    return { title: this.isTopLevel ? '常见问题' : this.navigationParams.title, back: true };
  }

  override renderBody() {
    return (
      <SectionList
        // Titles may repeat, so they cannot serve as the list's keys.
        sections={this.state.list.map(({ key, data }) => ({ title: key, data }))}
        initialNumToRender={30}
        stickySectionHeadersEnabled={false}
        renderSectionHeader={({ section }) => <SectionHeader title={section.title} />}
        renderItem={({ item }) => <SettingRow title={item.name} onPress={() => _clickItem(item)} />}
      />
    );
  }

  override renderFooter() {
    if (!this.isTopLevel) return null;
    return (
      <FooterBar>
        <Text style={styles.question}>没找到相关问题？</Text>
        <PillButton
          text="咨询客服"
          outlined
          height={32}
          color={colors.ink}
          style={styles.button}
          onPress={_goChat}
        />
      </FooterBar>
    );
  }

  /**
   * Tests for the param itself, not its length, so a level handed an empty array is still a deeper
   * one: it loads nothing and has no footer.
   */
  private get isTopLevel() {
    return !this.navigationParams.subList;
  }

  /**
   * A failed request leaves the list empty and shows no message from here. The fallback to an
   * empty array matters because renderBody maps over the list.
   */
  private async _getData() {
    const res = await getCommonProblemAPI();
    if (res.isOk) this.setState({ list: res.data.data ?? [] });
  }
}

const styles = StyleSheet.create({
  heading: {
    height: 46,
    gap: 8,
    marginTop: 10,
    paddingHorizontal: pageMargin2,
    backgroundColor: colors.white,
  },
  bar: { width: 3, height: 14, borderRadius: 1.5, backgroundColor: colors.ink },
  title: { flex: 1, fontSize: 15, fontWeight: 'bold', color: colors.ink },
  question: { flex: 1, fontSize: 14, color: colors.muted },
  button: { width: 92 },
});
