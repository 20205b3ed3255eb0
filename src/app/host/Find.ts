import { hostModule } from './hostModule';

export const Find = {
  /** Leads the user to the app's upgrade. `extra` is the host's own setting, handed back unread. */
  find: (extra: string | undefined) => hostModule('Find').find(extra),
};
