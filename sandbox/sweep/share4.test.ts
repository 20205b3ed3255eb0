/*
 * Sweeps routes 3, 9, 15 and so on; reordering `routes` moves routes between shares.
 */
import { sweepShare } from './routeSweep';

sweepShare(4);
