// The stand-in servers use these too. In every list an option's code is its place, counted from 1.

export const GRADES = ['初中及以下', '高中/中专', '大学'];
export const LEARNING_TIMES = ['现在就想学纹身', '想在本年内学纹身', '计划下一年学纹身', '想先了解下再说'];
export const LEARNING_BASES = ['零基础', '学过美术', '纹身师想进修'];
export const APPRENTICE_PLACES = ['1个', '2个', '3个', '4个', '5个'];
export const FEES = ['免费', '收费'];
export const CHARGE_TYPES = ['统一收费', '分班定价'];

export const LearningBase = { none: 1, art: 2, tattooist: 3 } as const;

/** The `type` of the route `ChooseInfo`. */
export const InfoKind = { places: 1, fee: 2, chargeType: 3 } as const;

export const optionText = (options: string[], code: number) => options[code - 1];
