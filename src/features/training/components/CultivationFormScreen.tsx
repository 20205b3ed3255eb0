import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RouteName } from '@/app/navigation/routeParams';
import { pageMargin2 } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, Divider, WhiteScreen } from '@/components/uiKit';

export interface FormState<Form> {
  form: Form;
  /** Whether "发布" is lit. Every change of a field decides it anew. */
  isNext: boolean;
}

/** A form under a header with "发布". */
export abstract class CultivationFormScreen<
  Route extends RouteName,
  Form extends object,
  State extends object = object,
> extends WhiteScreen<Route, FormState<Form> & State> {
  /** A published form stays beneath its success page, and must not go out again unchanged. */
  protected isSpent = false;

  protected abstract isComplete(form: Form): boolean;

  protected abstract publish(): Promise<unknown>;

  override renderHeader() {
    return (
      <CommonWithoutBottomLineNavBar
        {...this.getHeaderProps()}
        back
        rightTitle="发布"
        rightTitleStyle={[styles.publish, this.state.isNext && styles.ready]}
        rightEvent={this._publish}
      />
    );
  }

  protected readonly change = (fields: Partial<Form>) => {
    this.isSpent = false;
    this.setState((state) => {
      const form = { ...state.form, ...fields };
      return { ...state, form, isNext: this.isComplete(form) };
    });
  };

  private readonly _publish = this.nav.sendAndLeave(async () => {
    if (!this.isSpent) await this.publish();
  });
}

/** Gives each row of a form its height and the rule under it. */
export function FormRows({ children }: { children: ReactNode }) {
  return Children.map(children, (row) => (
    <>
      <View style={styles.row}>{row}</View>
      <Divider inset={pageMargin2} />
    </>
  ));
}

const styles = StyleSheet.create({
  publish: { fontSize: 15, fontWeight: '600' },
  ready: { color: '#ff501f' },
  row: { height: 56, justifyContent: 'center' },
});
