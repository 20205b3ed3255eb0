const RESIDENT_TATTOOIST = '驻店纹身师';
const OTHER_POSITIONS = ['店经理', '客服', '市场推广'];
/** A choice of the list filter only; it is never stored or sent. */
export const ALL_POSITIONS = '全部职位';

/** The labels are the stored values. */
export const getJobList = () => [RESIDENT_TATTOOIST, ...OTHER_POSITIONS];

export const getJobListWithAll = () => [ALL_POSITIONS, ...getJobList()];

/** The filter for a viewer who is not a tattooist. */
export const getFanJobListWithAll = () => [ALL_POSITIONS, ...OTHER_POSITIONS];
