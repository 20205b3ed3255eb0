import { embedder } from './embedder';

export const isIOS: boolean = embedder().os === 'ios';
export const isAndroid: boolean = !isIOS;
