import { activityColors } from '../activity';

export const WORK_NOTICE = 3;

const CONTENT_NOTICES = [2, 7, WORK_NOTICE];
const TITLE_COLORS: Record<number, string> = { 4: activityColors.red, 6: activityColors.blue };

/** Whether the notice announces a post or a work. Any other is about the user alone. */
export const announcesContent = (kind: number | undefined) => CONTENT_NOTICES.includes(Number(kind));

export const noticeColor = (kind: number | undefined) => TITLE_COLORS[Number(kind)] ?? activityColors.orange;
