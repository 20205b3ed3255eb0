/*
 * Sweeps routes 5, 11, 17 and so on; a default above six would leave routes unswept.
 */
import { sweepShare } from './routeSweep';

sweepShare(6);
