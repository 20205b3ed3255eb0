import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Listed } from '@/app/http/paging';
import type { Envelope } from '@/app/http/response';
import type { Company } from '@/app/records/company';
import { EmptyPicture } from '@/assets/empty/EmptyPicture';
import { commonStyles } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, type Row } from '@/components/uiKit';
import { getMyAttentionListAPI } from '@/features/circle/api';
import { WhiteListScreen } from '../components/WhiteListScreen';
import { FollowCount } from './FollowCount';
import { ShopCard } from './ShopCard';

const SHOPS = 2;

export class AttentionCompanyListScreen extends WhiteListScreen<
  'AttentionCompanyList',
  Company,
  { count?: number },
  { inTab?: boolean }
> {
  override renderHeader(): ReactNode {
    return !this.props.inTab && <CommonWithoutBottomLineNavBar back title="关注的店" />;
  }

  override getDataByApi(isMore?: boolean) {
    return getMyAttentionListAPI(SHOPS, isMore ? this.state.list.length : 0);
  }

  override getRows({ data }: Envelope<Listed<Company>>) {
    return data?.list;
  }

  override onRefreshSuccess(envelope: Envelope<{ count?: number }>) {
    return { ...super.onRefreshSuccess(envelope), count: envelope.data?.count };
  }

  override getListProps() {
    return { contentContainerStyle: styles.content };
  }

  override _getHeaderComponent() {
    return <FollowCount count={this.state.count} unit="家店铺" />;
  }

  override renderItem = ({ item, index }: Row<Company>) => <ShopCard item={item} index={index} />;

  override renderEmpty() {
    return (
      <View style={[commonStyles.fill, commonStyles.center]}>
        <EmptyPicture kind="shops" />
      </View>
    );
  }

  override getListFooterNoMoreText() {
    return '';
  }
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
});
