/*
 * Keeps one fetched record in state and hands it to `renderRecord`. A subclass supplies the
 * request and the drawing, while `onRefreshSuccess` decides whether a reply replaces what is held.
 */
import type { ReactNode } from 'react';
import type { ApiResponse, Envelope } from '@/app/http/response';
import { isRecord } from '@/app/json';
import type { RouteName } from '@/app/navigation/routeParams';
import { InitScreen, type LoadState } from './InitScreen';
import type { Patch } from './ScreenBase';

interface RecordState<Data> {
  data?: Data;
}

export type RecordPatch<Data, State = object> = Patch<LoadState & RecordState<Data>, State>;

/** A page that draws one record. It has no load states: its body stays empty until the record is there. */
export abstract class RecordScreen<
  Route extends RouteName,
  Data extends object,
  State extends object = object,
> extends InitScreen<Route, State, object, RecordState<Data>> {
  abstract override getDataByApi(): Promise<ApiResponse<Data>>;

  renderRecord(_data: Data): ReactNode {
    return null;
  }

  /**
   * A successful reply whose payload is no record gives an empty patch, so a record from an
   * earlier load stays on the page.
   */
  override onRefreshSuccess({ data }: Envelope<Data>): RecordPatch<Data, State> {
    return isRecord(data) ? { data } : {};
  }

  override renderBody(): ReactNode {
    const { data } = this.state;
    return data ? this.renderRecord(data) : null;
  }
}
