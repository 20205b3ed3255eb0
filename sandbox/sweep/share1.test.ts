/*
 * Sweeps routes 0, 6, 12 and so on, or every route with `SWEEP_SHARES=1`.
 */
import { sweepShare } from './routeSweep';

sweepShare(1);
