import Flame from 'lucide-react-native/icons/flame';
import LayoutGrid from 'lucide-react-native/icons/layout-grid';
import Sparkles from 'lucide-react-native/icons/sparkles';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { isTattoo } from '@/app/roles';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import { getManuscriptListAPI } from '../listApi';
import { ManuscriptListType } from '../types';
import { HomeHeader, HostTabsStrip, IssueButton } from './browseParts';
import { ManuscriptCardList } from './ManuscriptCardList';

const listOf = (type: number) => (title: string) => navigation.push('MSSimpleList', { title, type });

const MENU = [
  { title: '上新', Glyph: Sparkles, color: colors.green, open: listOf(ManuscriptListType.newest) },
  { title: '热门', Glyph: Flame, color: colors.accent, open: listOf(ManuscriptListType.hot) },
  { title: '分类', Glyph: LayoutGrid, color: colors.blue, open: () => navigation.push('MSCatalogue') },
];

/** The manuscript shop. */
export class MSNListScreen extends ManuscriptCardList<'MSNList'> {
  /** False while the form that the button opened is still there. */
  private canIssue = true;

  override onMount() {
    this.listen('issueButtonClick', () => (this.canIssue = true));
  }

  override getDataByApi(_isMore: boolean, offset: number) {
    return getManuscriptListAPI(ManuscriptListType.featured, offset);
  }

  override renderHeader() {
    return <HomeHeader back title="手稿商城" />;
  }

  override _getHeaderComponent() {
    return (
      <View>
        <View style={styles.menu}>
          {MENU.map(({ title, Glyph, color, open }) => (
            <Touchable key={title} style={styles.entry} onPress={() => open(title)}>
              <View style={[commonStyles.center, styles.disc, { backgroundColor: color }]}>
                <Glyph size={24} color={colors.white} />
              </View>
              <Text style={styles.label}>{title}</Text>
            </Touchable>
          ))}
        </View>
        <Text style={styles.heading}>手稿精选</Text>
      </View>
    );
  }

  override renderFooter() {
    return <HostTabsStrip back={this.navigationParams.back} />;
  }

  override renderFloatViews() {
    return isTattoo(this.ownerInfo) && <IssueButton size={50} bottom={100} onPress={this._issue} />;
  }

  private readonly _issue = () => {
    if (!this.canIssue) return;
    this.canIssue = false;
    navigation.push('MSIssue', { isEdit: false });
  };
}

const styles = StyleSheet.create({
  menu: { flexDirection: 'row', paddingVertical: 16, backgroundColor: colors.white },
  entry: { flex: 1, alignItems: 'center', gap: 8 },
  disc: { width: 47, height: 47, borderRadius: 24 },
  label: { fontSize: 14 },
  heading: {
    marginTop: 16,
    marginBottom: 7,
    marginLeft: 14,
    fontSize: 17,
    fontWeight: 'bold',
    color: colors.ink,
  },
});
