const LOWEST = 10;
const HIGHEST = 100;

const DECIMAL = /^\d+\.?(\d*)$/;

/** Why a typed score cannot be sent. */
export function scoreFault(text: string) {
  if (!text) return '请输入分数';
  const decimals = DECIMAL.exec(text)?.[1];
  if (decimals === undefined || Number(text) < LOWEST || Number(text) > HIGHEST) return '请输入合法分数';
  return decimals.length > 1 ? '保留一位小数' : undefined;
}

/** With exactly one decimal, and nothing for an entry that has no score. */
export const scoreText = (score: number | undefined) =>
  score === undefined ? undefined : Number(score).toFixed(1);
