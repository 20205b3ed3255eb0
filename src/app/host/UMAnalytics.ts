/*
 * Forwards usage events, page visits, sign-ins and errors to the host's analytics module.
 */
import { hostModule } from './hostModule';

const host = () => hostModule('UMAnalytics');

export const UMAnalytics = {
  statisticsEvent: (eventId: string) => host().statisticsEvent(eventId),
  setDebugMode: (enabled = true) => host().setDebugMode(enabled),
  // Start and end are matched by nothing here, so the caller has to pass the same page name to
  // both.
  onPageStart: (page: string) => host().onPageStart(page),
  onPageEnd: (page: string) => host().onPageEnd(page),
  onProfileSignIn: (userId: string) => host().onProfileSignIn(userId),
  onProfileThirdSignIn: (provider: string, userId: string) => host().onProfileThirdSignIn(provider, userId),
  reportError: (error: string) => host().reportError(error),
};
