import { type AnalyticsService } from './types';

/** Browsers send no analytics. */
export function getAnalyticsService(): AnalyticsService | undefined {
  return undefined;
}
