/*
 * Draws a fixed price list, with sizes aligned left and prices aligned right.
 */
import { rect, SANS, sheet, text } from '../drawing/svg';
import type { Kind } from './kind';

/**
 * Rows are 56 apart, with baselines from -60 to 164; a sixth would put its baseline at 220.
 */
const PRICES = [
  ['硬币大小', '500 元起'],
  ['手掌大小', '1500 元起'],
  ['半臂', '4000 元起'],
  ['花臂 · 满背', '按小时计费'],
  ['一年内补色', '免费'],
] as const;

const INK = '#231a15';
const PLAIN = { 'font-family': SANS, 'font-weight': 400 };

export const priceSheet: Kind = ({ frame }) => [
  sheet(frame, '#f6ecd8'),
  text('纹身价目表', [0, -150], 42, INK, { 'letter-spacing': 6 }),
  rect([-24, -126], 48, 4, '#ff7700', { rx: 2 }),
  PRICES.map(([size, price], row) => [
    text(size, [-170, row * 56 - 60], 23, INK, { ...PLAIN, 'text-anchor': 'start' }),
    text(price, [170, row * 56 - 60], 23, '#b3401e', { ...PLAIN, 'text-anchor': 'end' }),
    rect([-170, row * 56 - 42], 340, 1, '#d9c9a8'),
  ]),
];
