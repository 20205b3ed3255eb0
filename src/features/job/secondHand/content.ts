import { FeedType } from '@/app/records/feed';

/** What the form holds, all as typed. */
export interface SecondHandFields {
  cityCode: string;
  cityName: string;
  productName: string;
  buyTime: string;
  buyPrice: string;
  transferPrice: string;
  otherDesc: string;
  phoneNum: string;
  wxNum: string;
}

const COLON = '：';

const LINES = [
  ['所在城市', 'cityName'],
  ['产品名称', 'productName'],
  ['购买时间', 'buyTime'],
  ['购买价格', 'buyPrice'],
  ['转让价格', 'transferPrice'],
  ['其它说明', 'otherDesc'],
] as const;

/** What keeps the form from being published, if anything. */
export function secondHandProblem(fields: SecondHandFields, pictureCount: number) {
  const empty = LINES.find(([, field]) => !fields[field]);
  if (empty) return `${empty[0]}不能为空`;
  if (!fields.phoneNum) return '手机号不能为空';
  return pictureCount === 0 ? '请上传相关图片' : undefined;
}

export function secondHandFeed(fields: SecondHandFields, image_urls?: string[]) {
  const values = { ...fields, otherDesc: fields.otherDesc.replace(/\r?\n/g, '') };
  return {
    type: FeedType.secondHand,
    content: LINES.map(([label, field]) => label + COLON + values[field]).join('\n'),
    region: fields.cityCode,
    phonenum: fields.phoneNum,
    wxnum: fields.wxNum || undefined,
    image_urls,
  };
}

/** Each line cut at its first colon, which stays with the label. A line without one is all label. */
export const labelledLines = (content: string) =>
  content.split('\n').map((line) => {
    const [label = '', ...value] = line.split(COLON);
    return { label: label + COLON, value: value.join(COLON) };
  });
