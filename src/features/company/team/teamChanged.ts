import { EventBus } from '@/app/eventBus';
import { renewOwnRecord } from '@/app/ownRecord';

/** For whoever has changed a shop's team or handed the shop over, or left it. */
export function teamChanged() {
  void renewOwnRecord();
  EventBus.fire('changeMessage');
}
