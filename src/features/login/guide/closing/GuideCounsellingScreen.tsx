import { navigation } from '@/app/navigation/navigation';
import { AccountScreen, rootStyles } from '../../components/AccountScreen';
import { enterApp } from '../../enterApp';
import { GuideCounsellingView } from './GuideCounsellingView';

const skip = () => enterApp('MainFans');

function consult() {
  skip();
  navigation.push('PublishQuestion');
}

/** Ends the guide of a fan who is new to tattoos. */
export class GuideCounsellingScreen extends AccountScreen<'GuideCounselling'> {
  override rootStyle() {
    return rootStyles.dark;
  }

  override getHeaderProps() {
    return { back: true, theme: 'black', style: rootStyles.dark } as const;
  }

  override renderBody() {
    return <GuideCounsellingView consultAction={consult} nextAction={skip} />;
  }
}
