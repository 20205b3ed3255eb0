import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { PICTURES_CREATE_KEY } from '@/app/storage/keys';
import { hasSeen, markSeen } from '@/app/storage/seenMarks';
import { colors, commonStyles } from '@/components/styles';
import { UnderlinedTabs } from '@/components/tabs/UnderlinedTabs';
import { Arrow, CommonWithoutBottomLineNavBar, Text, WhiteScreen } from '@/components/uiKit';
import { MySetsType } from '../types';
import { DisclaimerDialog } from './DisclaimerDialog';
import { MySetsPage } from './MySetsPage';

type State = { showRightView: boolean; showGuide: boolean };

const renderCreateLabel = () => (
  <View style={[commonStyles.row, styles.create]}>
    <Text style={styles.createText}>创建图集</Text>
    <Arrow size={14} color={colors.muted} />
  </View>
);

export class PicturesListScreen extends WhiteScreen<'PicturesList', State> {
  override getInitState(): State {
    return { showRightView: false, showGuide: false };
  }

  override onMount() {
    this.listen('showRightView', () => this.setState({ showRightView: true }));
  }

  override renderHeader() {
    const createButton = this.state.showRightView && {
      renderRightView: renderCreateLabel,
      rightEvent: this._create,
    };
    return <CommonWithoutBottomLineNavBar back bottomLine title="我的图集" {...createButton} />;
  }

  override renderBody() {
    return (
      <UnderlinedTabs
        tabs={[
          { title: '我创建的', scene: <MySetsPage type={MySetsType.created} onCreate={this._create} /> },
          { title: '我关注的', scene: <MySetsPage type={MySetsType.followed} /> },
        ]}
      />
    );
  }

  override renderFloatViews() {
    return (
      <DisclaimerDialog visible={this.state.showGuide} onCancel={this._hideGuide} onAccept={this._accept} />
    );
  }

  private readonly _create = async () => {
    if (await hasSeen(PICTURES_CREATE_KEY)) this.nav.push('NewPictures');
    else this.setState({ showGuide: true });
  };

  private readonly _hideGuide = () => this.setState({ showGuide: false });

  private readonly _accept = () => {
    this._hideGuide();
    navigation.push('NewPictures');
    markSeen(PICTURES_CREATE_KEY);
  };
}

const styles = StyleSheet.create({
  create: { paddingHorizontal: 12 },
  createText: { fontSize: 14, color: colors.ink },
});
