/*
 * Every analytics call is accepted and dropped, so the layer can report events without any effect.
 */
import type { UMAnalyticsModule } from '@/app/host/modules/analytics';
import { ignore } from './answers';

export const analytics: UMAnalyticsModule = {
  statisticsEvent: ignore,
  setDebugMode: ignore,
  onPageStart: ignore,
  onPageEnd: ignore,
  onProfileSignIn: ignore,
  onProfileThirdSignIn: ignore,
  reportError: ignore,
};
