/*
 * Collects the motifs in one ordered table and looks them up by number or by a name found in a
 * text.
 */
import type { Motif } from '../drawing/pen';
import { butterfly } from './butterfly';
import { compass } from './compass';
import { dagger } from './dagger';
import { feather } from './feather';
import { koi } from './koi';
import { lotus } from './lotus';
import { mandala } from './mandala';
import { moon } from './moon';
import { moth } from './moth';
import { mountain } from './mountain';
import { peony } from './peony';
import { rose } from './rose';
import { snake } from './snake';
import { sprig } from './sprig';
import { swallow } from './swallow';
import { wave } from './wave';

// Each is drawn round the origin, within a radius of about 200. Neighbours in this order look unlike.
const MOTIFS = {
  mandala,
  koi,
  rose,
  mountain,
  butterfly,
  snake,
  lotus,
  wave,
  swallow,
  moon,
  peony,
  compass,
  feather,
  dagger,
  moth,
  sprig,
};

/**
 * Wraps round the 16 entries, so 17 gives koi. Reordering the table changes what a serial yields.
 * A negative or fractional serial that hits no entry falls back to mandala.
 */
export const motifAt = (serial: number): Motif =>
  Object.values(MOTIFS)[serial % Object.keys(MOTIFS).length] ?? mandala;

/**
 * Case-sensitive, and the first match in table order wins: "compass-rose" gives rose.
 */
export const motifNamedIn = (name: string): Motif | undefined =>
  Object.entries(MOTIFS).find(([motif]) => name.includes(motif))?.[1];
