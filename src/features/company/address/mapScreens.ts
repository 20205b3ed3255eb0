import { LinedScreen } from '../components/LinedScreen';

// The host draws its map beneath these headers.

export class BaiduMapScreen extends LinedScreen<'BaiduMap' | 'BaiduMapChange'> {
  override getHeaderProps() {
    return { title: '店铺位置确定' };
  }
}

export class BaiduMapShowScreen extends LinedScreen<'BaiduMapShow'> {
  override getHeaderProps() {
    return { title: '店铺地址' };
  }
}
