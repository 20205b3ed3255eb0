import { Component, type ReactNode } from 'react';

interface Props {
  children: ReactNode;
}

/** On a device every root is a React tree of its own: one that throws goes blank, and the others carry on. */
export class RootBoundary extends Component<Props> {
  override state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  override render() {
    return this.state.failed ? null : this.props.children;
  }
}
