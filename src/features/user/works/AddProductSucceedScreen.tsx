import { StyleSheet, View } from 'react-native';
import { workLink } from '@/app/links';
import { navigation } from '@/app/navigation/navigation';
import type { RouteParams } from '@/app/navigation/routeParams';
import { WorkPublishedPicture } from '@/assets/user/WorkPublishedPicture';
import { colors, commonStyles } from '@/components/styles';
import { Body, CommonWithoutBottomLineNavBar, Divider, FooterButton, Screen, Text } from '@/components/uiKit';
import { isIOS } from '@/platform/os';
import { ShareTargets } from './ShareTargets';

type State = RouteParams['AddProductSucceed'];

export class AddProductSucceedScreen extends Screen<'AddProductSucceed', State> {
  override getInitState(): State {
    return { product: this.navigationParams.product };
  }

  override onMount() {
    this.listen('addProduct', (product) => this.setState({ product }));
  }

  override rootStyle() {
    return styles.dark;
  }

  override renderHeader() {
    return (
      <CommonWithoutBottomLineNavBar
        back
        theme="black"
        title="发布成功"
        style={styles.dark}
        onClickLeft={this._close}
      />
    );
  }

  override renderBody() {
    const { _id = '', title, images, productNum } = this.state.product ?? {};
    const { userId, nickname = '' } = this.ownerInfo;
    return (
      <Body contentContainerStyle={styles.body}>
        <WorkPublishedPicture />
        <Text style={styles.title}>作品发布成功</Text>
        <Text style={styles.line}>
          这是你发布的第<Text style={styles.number}> {productNum} </Text>个作品
        </Text>
        <View style={[commonStyles.row, styles.buttons]}>
          <FooterButton
            text="预览作品"
            color={colors.white}
            ground={colors.slate}
            onPress={() => navigation.push('ProductDetail', { _id })}
          />
          <FooterButton
            text="继续上传"
            color={colors.white}
            ground={colors.accent}
            onPress={this._addAnother}
          />
        </View>
        <Divider color={colors.slate} thickness={1} />
        <Text style={[styles.line, styles.invitation]}>将作品分享出去，可以获得更多人气</Text>
        <ShareTargets
          record={{
            title,
            desc: `${nickname}的纹身作品`,
            img_url: images?.[0],
            link_url: workLink(userId, _id),
          }}
        />
      </Body>
    );
  }

  private finish(choice: 'add' | 'close') {
    this.nav.leave(() => navigation.finishAddProductSucceed(choice));
  }

  private readonly _close = () => (isIOS ? this.finish('close') : this.close());

  private readonly _addAnother = () => (isIOS ? this.finish('add') : navigation.push('AddProduct'));
}

const styles = StyleSheet.create({
  dark: { backgroundColor: colors.night },
  body: { alignItems: 'center', padding: 32 },
  title: { marginTop: 20, marginBottom: 8, fontSize: 20, fontWeight: 'bold', color: colors.white },
  line: { fontSize: 14, color: colors.faint },
  number: { fontSize: 26, fontWeight: 'bold', color: colors.yellow },
  buttons: { alignSelf: 'stretch', gap: 14, marginTop: 30, marginBottom: 38 },
  invitation: { marginVertical: 28 },
});
