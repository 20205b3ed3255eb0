// The files of this folder replace modules of react-native-web, which ships no types for the originals.

declare module 'react-native-web/dist/exports/InteractionManager' {
  const InteractionManager: { setDeadline(ms: number): void };
  export default InteractionManager;
}

declare module 'react-native-web/dist/exports/PanResponder' {
  export { PanResponder as default } from 'react-native';
}

declare module 'react-native-web/dist/exports/ScrollView' {
  const ScrollView: import('react').ComponentType<
    import('react-native').ScrollViewProps & { ref?: import('react').Ref<HTMLElement> }
  >;
  export default ScrollView;
}

declare module 'react-native-web/dist/exports/StatusBar' {
  export { StatusBar as default } from 'react-native';
}

declare module 'react-native-web/dist/modules/useResponderEvents/ResponderSystem' {
  export function terminateResponder(): void;
}

declare module 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListCellRenderer' {
  import { Component } from 'react';

  type State = { separatorProps: Record<string, unknown> };
  export default class CellRenderer extends Component<Record<string, unknown>, State> {}
}
