import type { ReactNode } from 'react';
import type { Envelope } from '@/app/http/response';
import type { RouteName } from '@/app/navigation/routeParams';
import { InitScreen } from '@/components/uiKit';

/** Holds the payload of its last successful load as `detail`, and draws no body before there is one. */
export abstract class RecordScreen<Route extends RouteName, Detail> extends InitScreen<
  Route,
  { detail?: Detail }
> {
  abstract renderDetail(detail: Detail): ReactNode;

  override onRefreshSuccess({ data }: Envelope<Detail>) {
    return { detail: data ?? this.state.detail };
  }

  override renderBody() {
    const { detail } = this.state;
    return detail ? this.renderDetail(detail) : null;
  }
}
