import { SectionList, StyleSheet, View } from 'react-native';
import { getCommonProblemAPI, type FaqEntry, type FaqSection } from '@/app/api/help';
import { navigation } from '@/app/navigation/navigation';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Divider, NavBar, Screen, Text, TextButton } from '@/components/uiKit';
import { SettingRow } from '../components/SettingRow';
import { serviceUserId } from '../hostPages';

interface State {
  list: FaqSection[];
}

function _clickItem({ name, url = '', subList }: FaqEntry) {
  if (subList?.length)
    navigation.push('CommonQuestion', { subList: [{ key: name, data: subList }], title: name });
  else navigation.push('WebView', { uri: url, title: name });
}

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
      <View style={[commonStyles.row, styles.footer]}>
        <Text style={styles.question}>没找到相关问题？</Text>
        <TextButton text="咨询客服" style={styles.button} onPress={_goChat} />
      </View>
    );
  }

  private get isTopLevel() {
    return !this.navigationParams.subList;
  }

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
  footer: {
    padding: pageMargin2,
    paddingBottom: pageMargin2 + NavBar.IphoneXTH,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
    backgroundColor: colors.white,
  },
  question: { flex: 1, fontSize: 14, color: colors.muted },
  button: {
    width: 92,
    height: 32,
    borderWidth: 1,
    borderColor: colors.ink,
    borderRadius: 16,
    fontSize: 13,
    color: colors.ink,
  },
});
