import { PureComponent } from 'react';
import { StyleSheet } from 'react-native';
import type { Region } from '@/app/regions';
import { BottomSheet } from '../dialogs/BottomSheet';
import { windowHeight } from '../metrics';
import { RegionPicker, type RegionPreset } from './RegionPicker';

export interface CityChoice {
  province: Region;
  city: Region;
}

export interface AreaChoice extends CityChoice {
  area: Region;
}

type Props<Choice> = {
  title?: string;
  /** Called just before the dialog hides. */
  onAddressSelected: (choice: Choice) => unknown;
};

type State = { visible: boolean; preset: RegionPreset[] };

/** Driven through a reference: `setData`, then `toggle`. It hides itself. */
abstract class RegionDialog<Choice> extends PureComponent<Props<Choice>, State> {
  protected abstract readonly levels: number;
  protected abstract readonly dim: number;
  protected readonly opensOnPreset: boolean = false;

  override state: State = { visible: false, preset: [] };

  /** The preselection of the next opening, from the province down. */
  setData(...preset: RegionPreset[]) {
    this.setState({ preset: preset.slice(0, this.levels) });
  }

  toggle() {
    this.setState(({ visible }) => ({ visible: !visible }));
  }

  override render() {
    return (
      <BottomSheet visible={this.state.visible} dim={this.dim} style={styles.panel} onBackKey={this.hide}>
        <RegionPicker
          levels={this.levels}
          preset={this.state.preset}
          opensOnPreset={this.opensOnPreset}
          title={this.props.title}
          onClickClose={this.hide}
          onDone={this._done}
        />
      </BottomSheet>
    );
  }

  private readonly hide = () => this.setState({ visible: false });

  private readonly _done = ([province, city, area]: Region[]) => {
    this.props.onAddressSelected({ province, city, ...(area && { area }) } as Choice);
    this.hide();
  };
}

/** Province and city. */
export class RegionPickerDialog extends RegionDialog<CityChoice> {
  protected readonly levels = 2;
  protected readonly dim = 0.7;
}

/** Province, city and district, over a clear backdrop. */
export class RegionSelector extends RegionDialog<AreaChoice> {
  protected readonly levels = 3;
  protected readonly dim = 0;
}

/** Province, city and district. Preselected only down to the city, it opens on the cities. */
export class AreaPickerDialog extends RegionDialog<AreaChoice> {
  protected readonly levels = 3;
  protected readonly dim = 0.7;
  protected override readonly opensOnPreset = true;
}

const styles = StyleSheet.create({
  panel: { height: windowHeight * 0.8, boxShadow: '0 -2px 16px rgba(0, 0, 0, 0.12)' },
});
