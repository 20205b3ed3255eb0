/*
 * Sweeps routes 4, 10, 16 and so on, unless `SWEEP_SHARES` changes the divisor.
 */
import { sweepShare } from './routeSweep';

sweepShare(5);
