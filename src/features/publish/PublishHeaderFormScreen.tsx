import type { ReactNode } from 'react';
import type { RouteName } from '@/app/navigation/routeParams';
import { PublishFormScreen } from '@/components/screens/PublishFormScreen';
import { colors } from '@/components/styles';
import { PublishHeader } from './PublishHeader';

/** A white form under "取消" and the "发布" pill. */
export abstract class PublishHeaderFormScreen<
  Route extends RouteName,
  State extends object = object,
  BaseState extends object = object,
> extends PublishFormScreen<Route, State, object, BaseState> {
  /** Whether the pill looks active. */
  protected abstract get canPublish(): boolean;

  override imageChanged() {
    // The grid holds the pictures, and the pill may depend on them.
    this.forceUpdate();
  }

  override rootStyle() {
    return { backgroundColor: colors.white };
  }

  override renderHeader(): ReactNode {
    return <PublishHeader canPublish={this.canPublish} onPublish={this.confirm} />;
  }
}
