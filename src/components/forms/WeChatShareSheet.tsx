/*
 * Offers two share targets and a cancel button in a bottom sheet whose visibility is held in
 * state. The owner opens it with `toggle`. A target closes the sheet first and then hands a link
 * record, built from state, to `UMSocial`.
 */
import { PureComponent } from 'react';
import { StyleSheet, View } from 'react-native';
import { UMSocial } from '@/app/host/UMSocial';
import { SocialIcon } from '@/assets/social/SocialIcon';
import { BottomSheet } from '../dialogs/BottomSheet';
import { colors } from '../styles';
import { Divider } from '../widgets/Divider';
import { Text } from '../widgets/Text';
import { TextButton } from '../widgets/TextButton';
import { Touchable } from '../widgets/Touchable';

type Share = {
  title: string;
  content: string;
  sharedURL: string;
  /** The path of a mini-program page. */
  sharedMinURL: string;
  shareImg: string;
  /** Friends get the web link for 0, else the mini-program page. Moments always get the link. */
  shareType: number;
};

type Props = Partial<Share> & {
  /** Called whenever the sheet closes, also before a share. */
  onCancel?: () => unknown;
};

type State = Share & { visible: boolean };

type TargetProps = { kind: 'wechat' | 'moments'; label: string; onPress: () => unknown };

/** Opened through a reference, with `toggle`. It copies what it shares once: draw it after the data has arrived. */
export class WeChatShareSheet extends PureComponent<Props, State> {
  /**
   * The initializer runs once per instance, so later changes to these props don't reach the share.
   * Only null and undefined get the defaults. `onCancel` is not copied: the current prop is read
   * at each close.
   */
  override state: State = {
    title: this.props.title ?? '',
    content: this.props.content ?? '',
    sharedURL: this.props.sharedURL ?? '',
    sharedMinURL: this.props.sharedMinURL ?? '',
    shareImg: this.props.shareImg ?? '',
    shareType: this.props.shareType ?? 0,
    visible: false,
  };

  /**
   * Hiding the sheet this way skips `onCancel`, unlike `close`.
   */
  toggle() {
    this.setState(({ visible }) => ({ visible: !visible }));
  }

  override render() {
    return (
      <BottomSheet visible={this.state.visible} dim={0.6} onBackKey={this.close}>
        <View style={styles.targets}>
          <Target kind="wechat" label="微信" onPress={this._shareToFriends} />
          <Target kind="moments" label="朋友圈" onPress={this._shareToMoments} />
        </View>
        <Divider />
        <TextButton text="取消" style={styles.cancel} onPress={this.close} />
      </BottomSheet>
    );
  }

  /**
   * Renames the fields to the keys that `UMSocial` is given, always with the web address as the
   * link.
   */
  private get webLink() {
    const { title, shareImg, sharedURL, content } = this.state;
    return { title, img_url: shareImg, link_url: sharedURL, desc: content };
  }

  /**
   * An arrow field keeps `this` bound when the method is passed as a handler.
   */
  private readonly close = () => {
    this.setState({ visible: false });
    this.props.onCancel?.();
  };

  /**
   * `link_url` must follow the spread to replace the web address. With share type 1 and a
   * mini-program path of 'pages/index', that path is sent.
   */
  private readonly _shareToFriends = () => {
    const { shareType, sharedURL, sharedMinURL } = this.state;
    this.close();
    return UMSocial.shareWeiXin({
      ...this.webLink,
      link_url: shareType === 0 ? sharedURL : sharedMinURL,
      shareType,
    });
  };

  /**
   * Ignores `shareType`, so the web link from `webLink` goes out unchanged.
   */
  private readonly _shareToMoments = () => {
    this.close();
    return UMSocial.sharePYQ(this.webLink);
  };
}

function Target({ kind, label, onPress }: TargetProps) {
  return (
    <Touchable accessibilityLabel={label} style={styles.target} onPress={onPress}>
      <SocialIcon kind={kind} />
      <Text style={styles.targetLabel}>{label}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  targets: { flexDirection: 'row', justifyContent: 'space-evenly', paddingTop: 28, paddingBottom: 22 },
  target: { width: 90, alignItems: 'center' },
  targetLabel: { marginTop: 8, fontSize: 13 },
  cancel: { height: 52, fontSize: 16, color: colors.ink },
});
