/**
 * Types the host's analytics calls, which answer nothing, so a caller can't await their outcome.
 */
export interface UMAnalyticsModule {
  statisticsEvent(eventId: string): void;
  setDebugMode(enabled: boolean): void;
  onPageStart(page: string): void;
  onPageEnd(page: string): void;
  onProfileSignIn(userId: string): void;
  onProfileThirdSignIn(provider: string, userId: string): void;
  reportError(error: string): void;
}
