import { Component, type ComponentType } from 'react';
import { blankNulls } from '@/app/http/encoding';
import { parseJson } from '@/app/json';
import { navigation } from '@/app/navigation/navigation';
import { ScreenNav, ScreenNavContext, type RootPlace } from '@/app/navigation/ScreenNav';
import { store } from '@/app/store/store';
import { ScreenStatusBar } from '@/components/bars/ScreenStatusBar';
import { isIOS } from '@/platform/os';
import { TapShield } from './TapShield';

/** The host's initial properties. */
interface Props {
  params?: unknown;
}

/** The routes that the host shows as its main tabs, or with nothing beneath them. Those with a back arrow are pushed too. */
const TAB_PLACES: Record<string, RootPlace> = {
  ChatConversation: 'either',
  Cover: 'either',
  FanMarketHome: 'either',
  Fond: 'mainTab',
  MarketHome: 'either',
  MSList: 'either',
  MSNList: 'either',
  RNCircle: 'mainTab',
  RNGallery: 'either',
  RNHome: 'mainTab',
  RNMine: 'mainTab',
  RNTouristMine: 'mainTab',
  TattooistFound: 'mainTab',
};

/**
 * Mounted before Android's window is laid out. React Native reads the status bar's height there when its `StatusBar` is
 * first used, and never again: from here it would be 0.
 */
const BEFORE_LAYOUT = ['First', 'iosInit'];

/** Some hosts hand on the text of a JSON push without parsing it. A record is copied: the host's own may be frozen. */
function readParams(params: unknown): object {
  return blankNulls(parseJson<object>(typeof params === 'string' ? params : JSON.stringify(params))) ?? {};
}

/** Makes the component that the host mounts for one route. */
export function createRouteRoot(name: string, getScreen: () => ComponentType<object>) {
  return class RouteRoot extends Component<Props> {
    private readonly nav = new ScreenNav(readParams(this.props.params), TAB_PLACES[name]);

    constructor(props: Props) {
      super(props);
      store.init();
      navigation.state.params = props.params;
    }

    override componentDidMount() {
      this.nav.setMounted(true);
    }

    override componentWillUnmount() {
      this.nav.setMounted(false);
    }

    override render() {
      const RouteScreen = getScreen();
      return (
        <ScreenNavContext value={this.nav}>
          {(isIOS || !BEFORE_LAYOUT.includes(name)) && (
            <ScreenStatusBar barStyle={TAB_PLACES[name] === 'mainTab' ? undefined : 'dark-content'} />
          )}
          <RouteScreen {...this.props} {...{ navigation }} />
          <TapShield />
        </ScreenNavContext>
      );
    }
  };
}
