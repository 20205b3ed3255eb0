/*
 * Holds a short message in the screen's state and draws it as a floating view. `_showToastView`
 * sets the flag and the text, the view shows them for `TOAST_MS`, and its dismissal clears both.
 * Subclasses share this state through `getBaseState` and the float views, so their overrides must
 * include what `super` returns.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { RouteName } from '@/app/navigation/routeParams';
import { TimedToastView } from '@/components/dialogs/TimedToastView';
import { windowWidth } from '@/components/metrics';
import { AccountScreen } from './AccountScreen';

const TOAST_MS = 1000;

export interface ToastViewState {
  showToastView: boolean;
  toastViewTitle: string;
}

/** An account screen that can show a passing message inside its own page. */
export abstract class ToastViewScreen<
  Route extends RouteName,
  State extends object = object,
  BaseState extends object = object,
> extends AccountScreen<Route, State, ToastViewState & BaseState> {
  _showToastView(toastViewTitle: string) {
    this.patchToastView({ showToastView: true, toastViewTitle });
  }

  renderToastView(): ReactNode {
    // Without the flag nothing is mounted, so no timed view exists between messages.
    if (!this.state.showToastView) return null;
    return (
      <TimedToastView
        message={this.state.toastViewTitle}
        time={TOAST_MS}
        style={styles.bubble}
        containerStyle={styles.layer}
        onDismiss={() => this.patchToastView({ showToastView: false, toastViewTitle: '' })}
      />
    );
  }

  override renderFloatViews(): ReactNode {
    return this.renderToastView();
  }

  protected override getBaseState(): object {
    return { showToastView: false, toastViewTitle: '' };
  }

  /**
   * Takes both fields together, so the flag and the text cannot drift apart. The cast is needed
   * because the patch covers only this class's part of the generic state.
   */
  private patchToastView(patch: ToastViewState) {
    void this.setAsyncState(patch as ToastViewState & BaseState);
  }
}

const styles = StyleSheet.create({
  layer: { backgroundColor: 'transparent' },
  bubble: { maxWidth: windowWidth, paddingHorizontal: 18, backgroundColor: 'rgba(0,0,0,0.8)' },
});
