import { appHttp } from '@/app/http/clients';
import type { Envelope } from '@/app/http/response';
import { press, pullToRefresh, screen, scrollTo, server, show, texts } from '@sandbox/testing';
import { CollapsibleTabView } from '../tabs/CollapsibleTabView';
import { FadingTopBar, ScrollOffset } from '../tabs/FadingTopBar';
import { ScrollTabBar } from '../tabs/ScrollTabBar';
import { Text } from '../widgets/Text';
import { MListScreen } from './MListScreen';
import type { Row } from './PagedScreen';

class Posts extends MListScreen<never, string, object, { path: string }> {
  override getDataByApi() {
    return appHttp.get<string[]>(this.props.path);
  }

  override getRows({ data }: Envelope<string[]>) {
    return data;
  }

  override renderItem = ({ item }: Row<string>) => <Text>{item}</Text>;
}

test('pages load under one header, report their scrolling, and leave a pull to the tab view', async () => {
  server.reply('GET /new/hot', ['热帖']);
  server.fail('GET /new/latest');
  const offset = new ScrollOffset();
  const onRefresh = jest.fn();
  const page = (path: string) => <Posts path={path} HonScroll={offset.onScroll} />;
  await show(
    <>
      <FadingTopBar offset={offset} from={0} to={200}>
        {(filled) => filled && <Text>标题</Text>}
      </FadingTopBar>
      <CollapsibleTabView
        header={<Text>圈子</Text>}
        tabs={[
          { title: '热门', scene: page('/new/hot') },
          { title: '最新', scene: page('/new/latest') },
        ]}
        renderTabBar={(bar) => <ScrollTabBar {...bar} />}
        onRefresh={onRefresh}
      />
    </>,
  );
  expect(texts()).toEqual(['圈子', '热门', '最新', '热帖', '没有更多数据']);

  await scrollTo(100);
  expect(screen.getByTestId('top-bar-backdrop')).toHaveStyle({ opacity: 0.5 });
  await pullToRefresh();
  expect(onRefresh).toHaveBeenCalledTimes(1);
  expect(server.requests('GET /new/hot')).toHaveLength(1);

  await press('最新');
  expect(texts()).toEqual(['标题', '圈子', '热门', '最新', '加载失败', '重试']);
});
