/*
 * Holds the twelve tattoo styles with a motif and a description each, in an order that other seeds
 * rely on when they pick a style by index.
 */
import type { Motif } from './pictures';

/**
 * The list's type demands at least one of these, so its first element is known to exist.
 */
type Style = readonly [name: string, Motif, description: string];

/** The styles that have a ranking. The CDN draws their pictures by their place here. */
export const TATTOO_STYLES: readonly [Style, ...Style[]] = [
  ['老传统', 'peony', '取材于龙、虎、牡丹与神话故事，构图饱满，讲究图案与身体的整体配合。'],
  ['新传统', 'koi', '保留东方题材的骨架，加入更丰富的色彩与光影，画面更有层次。'],
  ['花体字', 'feather', '把一句话、一个名字写成装饰，线条的粗细与留白就是全部的手艺。'],
  ['Old School', 'swallow', '粗黑轮廓配上饱和的红黄绿，燕子、匕首和玫瑰，几十年后依然清晰。'],
  ['New School', 'butterfly', '来自涂鸦与卡通的夸张造型，用色大胆，题材几乎没有限制。'],
  ['欧美写实', 'moth', '以素描的明暗还原肖像与动物，细节经得起凑近看。'],
  ['图腾', 'snake', '最古老的纹身语言。纯黑的块面与曲线，顺着肌肉的走向展开。'],
  ['点刺', 'mandala', '用点的疏密代替线与面，质感细腻，常与曼陀罗和几何图形搭配。'],
  ['水彩', 'rose', '少用或不用黑线，让颜色像在纸上一样晕开，轻盈而通透。'],
  ['水墨', 'mountain', '把皮肤当作宣纸，用墨色的浓淡干湿写山水花鸟，重在意境与留白。'],
  ['几何', 'compass', '直线、圆与对称构成的秩序之美，对线条的稳定要求极高。'],
  ['暗黑', 'dagger', '大面积的黑与冷峻的题材，追求强烈的对比和神秘的气氛。'],
];
