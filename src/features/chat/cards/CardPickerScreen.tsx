import type { ParamsOf } from '@/app/navigation/routeParams';
import { ListScreen } from '@/components/uiKit';
import { handOver } from './handOver';
import { SendCardDialog } from './SendCardDialog';

/** A list from which one card goes into the host's chat, with a note. */
export abstract class CardPickerScreen<Route extends 'SaleList' | 'UserList', Item, Card> extends ListScreen<
  Route,
  Item,
  { chosen?: Card }
> {
  /** The dialog's line about the card. */
  abstract describe(card: Card): string;

  abstract send(card: Card, note: string): void;

  override renderFloatViews() {
    const { chosen } = this.state;
    if (!chosen) return null;
    const { info }: ParamsOf<'SaleList' | 'UserList'> = this.navigationParams;
    return (
      <SendCardDialog
        avatar={info?.avatar}
        nickName={info?.nickname}
        content={this.describe(chosen)}
        onCancel={() => this.choose(undefined)}
        onConfirm={(note) => handOver(this.nav, () => this.send(chosen, note))}
      />
    );
  }

  protected choose(chosen: Card | undefined) {
    this.setState({ chosen });
  }
}
