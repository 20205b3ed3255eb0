/*
 * Sweeps routes 2, 8, 14 and so on, since shares count from 1 but indexes from 0.
 */
import { sweepShare } from './routeSweep';

sweepShare(3);
