/*
 * Adds a customer service link and its dialog to an account screen. At mount it runs `setUp`, then
 * asks the host for the WeChat id and puts it in the state, which makes the dialog render. The
 * link opens that dialog through a reference.
 */
import { createRef, type ReactNode, type Ref } from 'react';
import { Keyboard, type StyleProp, type ViewStyle } from 'react-native';
import { NativeUtils } from '@/app/host/NativeUtils';
import type { RouteName } from '@/app/navigation/routeParams';
import { CopyWeixinDialog } from '@/components/contact/CopyWeixinDialog';
import { colors } from '@/components/styles';
import { Arrow } from '@/components/uiKit';
import { TextLink } from './TextLink';
import { ToastViewScreen } from './ToastViewScreen';

interface KeFuState {
  /** The customer service's WeChat id. */
  appealKefuWX: string;
}

function OfficialKeFuDialog({ wxNum, ref }: { wxNum: string; ref: Ref<CopyWeixinDialog> }) {
  return <CopyWeixinDialog ref={ref} title="请联系官方客服" content={`微信：${wxNum}`} wxNum={wxNum} />;
}

/** An account screen from which the customer service can be reached, once the host has named its WeChat id. */
export abstract class KeFuScreen<
  Route extends RouteName,
  State extends object = object,
> extends ToastViewScreen<Route, State, KeFuState> {
  /**
   * Empty until the id has arrived, as the dialog is not rendered before. A press on the link
   * until then just closes the keyboard.
   */
  private readonly keFuDialog = createRef<CopyWeixinDialog>();

  readonly showKeFuDialog = () => {
    // An iPhone's would cover the buttons.
    Keyboard.dismiss();
    this.keFuDialog.current?.show();
  };

  /** Runs at mount, before the host is asked for the id. */
  async setUp() {}

  override componentDidMount() {
    super.componentDidMount();
    // The id is asked for only when `setUp` has resolved, so an override has to settle for the
    // dialog to become available.
    void this.setUp().then(() => this.loadKeFuId());
  }

  renderKeFuView(style?: StyleProp<ViewStyle>): ReactNode {
    return (
      <TextLink text="联系客服" color={colors.blue} style={style} onPress={this.showKeFuDialog}>
        <Arrow size={14} color={colors.blue} />
      </TextLink>
    );
  }

  renderKeFuDialog(): ReactNode {
    const wxNum = this.state.appealKefuWX;
    return wxNum ? <OfficialKeFuDialog ref={this.keFuDialog} wxNum={wxNum} /> : null;
  }

  override renderFloatViews(): ReactNode {
    // Keeps the toast of the parent class; an override that leaves out `super` would lose it.
    return (
      <>
        {super.renderFloatViews()}
        {this.renderKeFuDialog()}
      </>
    );
  }

  protected override getBaseState(): object {
    // The empty id is what keeps the dialog out of the page at first.
    return { ...super.getBaseState(), appealKefuWX: '' };
  }

  private async loadKeFuId() {
    // A failed request counts as an empty id, and the state then stays as it was.
    const appealKefuWX = await NativeUtils.getAppealKefuWX().catch(() => '');
    if (appealKefuWX) await this.setAsyncState({ appealKefuWX });
  }
}
