import { appHttp } from '../http/clients';

/** The token that lets a picture be uploaded to the cloud storage. */
export const getQiniuToken = () => appHttp.get<{ token?: string }>('/new/qiniu/upload/token');

/** The signature that lets a video be uploaded to the video hosting service. @public */
export const getTXToken = (params?: object) =>
  appHttp.get<{ signature?: string }>('/new/tencent/upload/video/signature', { params });
