import { dateStrFormat } from '@/components/dateFormat';

/** The colours in which rows say how active a user is. */
export const activityColors = { red: '#FE1C1C', blue: '#009DFF', orange: '#FA6400' };

/** The empty text for something that never happened. */
export const activityTime = (time: number | string | undefined) =>
  time && time !== '0' ? dateStrFormat(time, 'YYYY-MM-DD HH:mm') : '';
