import { Component, createContext, type ComponentType } from 'react';
import type { Feed } from '@/app/records/feed';
import type { FeedRowHandle } from '@/components/screens/defaultFeedRow';

/** True inside a row that was redrawn while out of view. */
export const DownloadsPaused = createContext(false);

/** Makes a list row of a card: it redraws only for another post object, and fetches no pictures for one that nobody sees. */
export function feedRow<Props extends { data: Feed }>(Card: ComponentType<Props>) {
  return class FeedRow extends Component<Props> implements FeedRowHandle {
    // Not state: scrolling in and out of view must cost no redraw.
    visible = true;
    isPaused = false;

    setVisible(visible: boolean) {
      this.visible = visible;
      if (visible && this.isPaused) this.forceUpdate();
    }

    override shouldComponentUpdate({ data }: Props) {
      return data !== this.props.data;
    }

    override render() {
      this.isPaused = !this.visible;
      return (
        <DownloadsPaused value={this.isPaused}>
          <Card {...this.props} />
        </DownloadsPaused>
      );
    }
  };
}
