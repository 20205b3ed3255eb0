import type { examRoutes } from '@/features/exam/routes';
import type { Examples } from './example';

export const examExamples: Examples<typeof examRoutes> = {
  HomeTab: { user: 'tattooist' },
};
