import type { foundRoutes } from '@/features/found/routes';
import type { Examples } from './example';

export const foundExamples: Examples<typeof foundRoutes> = {
  WebView: { user: 'fan', params: (origin) => ({ uri: `${origin}/web/agreement/secretAgreement/` }) },
};
