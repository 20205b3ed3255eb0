/*
 * Offers a last choice between asking for advice and going straight into the app. Both ways enter
 * the app through `_skip`; asking also opens the question form on top.
 */
import { navigation } from '@/app/navigation/navigation';
import { AccountScreen, rootStyles } from '../../components/AccountScreen';
import { enterApp } from '../../enterApp';
import { GuideCounsellingView } from './GuideCounsellingView';

/** Ends the guide of a fan who is new to tattoos. */
export class GuideCounsellingScreen extends AccountScreen<'GuideCounselling'> {
  override rootStyle() {
    return rootStyles.dark;
  }

  override getHeaderProps() {
    return { back: true, theme: 'black', style: rootStyles.dark } as const;
  }

  override renderBody() {
    return <GuideCounsellingView consultAction={this._consult} nextAction={this._skip} />;
  }

  private readonly _skip = () => enterApp(this.nav, 'MainFans');

  private readonly _consult = () => {
    // A second tap, after the screen has been left, must not open another form.
    if (this.nav.isGone) return;
    // Entering the app comes first, so that the form lies above the main screen and closing it
    // leads there.
    this._skip();
    navigation.push('PublishQuestion');
  };
}
