/*
 * Gives the approval pages their common look, a white root and one header, and a customer service
 * dialog that a subclass may place. Nothing here draws the dialog by itself: a subclass calls
 * `renderKeFuTab` for the tab and dialog together, or `renderKeFuDialog` alone and opens it with
 * `showKeFu`. Both ways share the one `showKeFu` flag in the state.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { RouteName } from '@/app/navigation/routeParams';
import { colors } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, InitScreen, KeFuWxDialog } from '@/components/uiKit';
import { ServiceTab } from '@/components/widgets/ServiceTab';

const ABOVE_DIALOGS = 1001;

interface ServiceState {
  showKeFu?: boolean;
}

/** A white page under a header with a back button, which can offer the certifications' customer service. */
export abstract class ApprovalScreen<
  Route extends RouteName,
  State extends object = object,
> extends InitScreen<Route, State, object, ServiceState> {
  override rootStyle() {
    return styles.white;
  }

  override renderHeader(): ReactNode {
    // The subclass's props come after `back`, so they can override it.
    return <CommonWithoutBottomLineNavBar back {...this.getHeaderProps()} />;
  }

  protected get kefuWx() {
    // Empty text while the settings, or this one among them, are absent.
    return this.app.setting?.signTattooistKefuWx ?? '';
  }

  protected readonly showKeFu = () => void this.setAsyncState({ showKeFu: true });

  protected renderKeFuDialog() {
    return (
      <KeFuWxDialog
        visible={this.state.showKeFu}
        value={this.kefuWx}
        zIndex={ABOVE_DIALOGS}
        onCancel={() => this.setAsyncState({ showKeFu: false })}
      />
    );
  }

  /** The tab at the right edge, with the dialog that it opens. */
  protected renderKeFuTab(bottom?: number) {
    return (
      <>
        <ServiceTab bottom={bottom} onPress={this.showKeFu} />
        {this.renderKeFuDialog()}
      </>
    );
  }
}

const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
});
