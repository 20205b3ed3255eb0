import { isIOS } from '@/platform/os';
import { hostModule } from './hostModule';

const host = () => hostModule('SelectImages');

/** What `requestQiNiuServer` answers in place of a key. */
export const UPLOAD_FAILED = '-1';

/** The picks answer one joined text: read it through `pickedPaths.ts`. */
export const SelectImages = {
  select: async (count: number, flag = false, videos = false) =>
    isIOS ? host().select(count, flag, videos) : host().select(count),
  selectVideoNew: async (count: number, flag = false) =>
    isIOS ? host().selectNew(count, flag) : host().select(count),
  selectAndCrop: async (count: number) => host().selectAndCrop(count, true),
  selectVideo: async (count: number) => host().selectVideo(count),
  onClickCamera: async () => host().onClickCamera(),

  async requestQiNiuServer(uri: string) {
    try {
      return await host().requestQiNiuServer(uri);
    } catch {
      return UPLOAD_FAILED;
    }
  },
};
