/*
 * Sweeps routes whose index leaves remainder 1 by six: 1, 7, 13.
 */
import { sweepShare } from './routeSweep';

sweepShare(2);
