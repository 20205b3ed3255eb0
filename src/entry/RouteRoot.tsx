import { Component, type ComponentType } from 'react';
import { parseJson } from '@/app/json';
import { navigation } from '@/app/navigation/navigation';
import { RouteParamsContext } from '@/app/navigation/RouteParamsContext';
import { store } from '@/app/store/store';

/** The host's initial properties. */
interface Props {
  params?: unknown;
}

/** Some hosts hand on the text of a JSON push without parsing it. */
function readParams(params: unknown): object {
  return (typeof params === 'string' ? parseJson<object>(params) : params) ?? {};
}

/** Makes the component that the host mounts for one route. */
export function createRouteRoot(getScreen: () => ComponentType<object>) {
  return class RouteRoot extends Component<Props> {
    private readonly params = readParams(this.props.params);

    constructor(props: Props) {
      super(props);
      store.init();
      navigation.state.params = props.params;
    }

    override render() {
      const RouteScreen = getScreen();
      return (
        <RouteParamsContext value={this.params}>
          <RouteScreen {...this.props} {...{ navigation }} />
        </RouteParamsContext>
      );
    }
  };
}
