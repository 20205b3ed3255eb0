import type { Id } from '@/app/records/common';
import { TeamAction, type TeamCheck } from '../types';

/** A change that waits for its confirmation. */
export interface TeamChange {
  question: string;
  /** One of `TeamAction`. Quitting has none, but an endpoint of its own. */
  action?: number;
  userId?: Id;
  /** The toast after it. */
  done?: string;
}

const NO_OTHER_TEAM = 2;

export const quitting = ({ canQuit, type }: TeamCheck = {}): TeamChange => ({
  question:
    canQuit && type === NO_OTHER_TEAM
      ? '此次退出战队后，您无法再加入其它战队，确认退出？'
      : '您只有一次变更战队的机会，确认退出该战队？',
});

export const dissolving = (captainId: Id | undefined, { type }: TeamCheck = {}): TeamChange => ({
  question: type
    ? '此次注销后，您无法再加入其它战队，确认注销战队？'
    : '战队注销后无法恢复，您还有一次加入其它战队的机会，确认注销战队？',
  action: TeamAction.dissolve,
  userId: captainId,
  done: '战队注销成功',
});

export const kicking = (userId: Id | undefined): TeamChange => ({
  question: '确认踢出此队员？',
  action: TeamAction.kick,
  userId,
  done: '成功踢出',
});

export const transferring = (userId: Id | undefined): TeamChange => ({
  question: '每个战队只有一次转让队长的机会，确认转让队长？',
  action: TeamAction.transfer,
  userId,
  done: '成功转让',
});
