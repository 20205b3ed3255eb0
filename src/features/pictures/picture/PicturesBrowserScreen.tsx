import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Find } from '@/app/host/Find';
import { passesLogin } from '@/app/loginGate';
import { oneAtATime } from '@/app/oneAtATime';
import { LightStatusBar } from '@/components/bars/ScreenStatusBar';
import { ActionSheet } from '@/components/dialogs/ActionSheet';
import { colors, commonStyles } from '@/components/styles';
import { Dialog, Screen, Text, TextButton } from '@/components/uiKit';
import { SaveToSetPanel } from '../components/SaveToSetPanel';
import type { PictureToSave } from '../saveToSet';
import { readUrls } from './browserPictures';
import { findQuotaRefusal, saveToPhone } from './saveToPhone';
import { ZoomViewer } from './ZoomViewer';

type State = {
  banners: string[];
  index: number;
  isMenuOpen: boolean;
  /** The quota dialog is open while it has a title. */
  quotaTitle?: string;
};

export class PicturesBrowserScreen extends Screen<'PicturesBrowser', State> {
  private readonly panel = createRef<SaveToSetPanel>();
  private readonly initialIndex = this.state.index;

  override getInitState(): State {
    const banners = readUrls(this.navigationParams.imageUrls);
    const index = Math.max(0, Math.min(Number(this.navigationParams.index) || 0, banners.length - 1));
    return { banners, index, isMenuOpen: false };
  }

  override rootStyle() {
    return styles.black;
  }

  override renderStatusBar() {
    return <LightStatusBar />;
  }

  override renderHeader() {
    return null;
  }

  override renderBody() {
    return (
      <ZoomViewer
        urls={this.state.banners}
        initialIndex={this.initialIndex}
        onIndexChange={this._onIndexChange}
        onClose={this.nav.close}
        onLongPress={this._openMenu}
      />
    );
  }

  override renderFooter() {
    const { banners, index } = this.state;
    const { deleted } = this.navigationParams;
    const toPhone = <TextButton text="保存至本地" style={styles.action} onPress={this._saveToPhone} />;
    return (
      <View style={[commonStyles.row, styles.black, styles.bar]}>
        {!deleted && toPhone}
        <Text style={styles.counter}>{`${Math.min(index + 1, banners.length)}/${banners.length}`}</Text>
        {deleted ? toPhone : <TextButton text="保存至图集" style={styles.action} onPress={this._saveToSet} />}
      </View>
    );
  }

  override renderFloatViews() {
    const { isMenuOpen, quotaTitle } = this.state;
    return (
      <>
        <SaveToSetPanel ref={this.panel} picture={this.picture} />
        <ActionSheet
          visible={isMenuOpen}
          actions={[{ text: '保存到相册', onPress: this._saveToPhone }]}
          onCancel={() => this.setState({ isMenuOpen: false })}
        />
        <Dialog
          visible={quotaTitle !== undefined}
          title={quotaTitle}
          confirmText="升级"
          onCancel={() => this.setState({ quotaTitle: undefined })}
          onConfirm={() => Find.find(this.app.setting?.androidAppStoreExtra)}
        />
      </>
    );
  }

  private get picture(): PictureToSave {
    const { _id, pictureSetPicId, isProduct } = this.navigationParams;
    return { image_url: this.state.banners[this.state.index], feedId: _id, pictureSetPicId, isProduct };
  }

  private readonly _onIndexChange = (index: number) => this.setState({ index });

  private readonly _openMenu = () => this.setState({ isMenuOpen: true });

  private readonly _saveToSet = () => passesLogin() && this.panel.current?.toggle();

  private readonly _saveToPhone = () => {
    this.setState({ isMenuOpen: false });
    if (passesLogin()) void this.save(this.picture);
  };

  private readonly save = oneAtATime(
    async (picture: PictureToSave) => {
      const refusal = await findQuotaRefusal();
      if (refusal) {
        this.setState({
          quotaTitle: `每天只能下载${refusal.limit ?? ''}张纹身图案，升级到Quorlin后无限量下载`,
        });
      } else if (passesLogin()) await saveToPhone(picture);
    },
    ({ image_url }) => image_url,
  );
}

const styles = StyleSheet.create({
  black: { backgroundColor: colors.black },
  bar: { height: 70, justifyContent: 'space-between' },
  action: { height: 70, paddingHorizontal: 20, fontSize: 15, color: colors.white },
  counter: { marginHorizontal: 20, fontSize: 15, color: '#ffffffb3' },
});
