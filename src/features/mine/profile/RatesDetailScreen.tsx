/*
 * Loads one tattooist's price sheet by the user id in the route and shows its text above its
 * picture. The response is reduced to two fields, which become the state that the body reads. If
 * both are missing, an empty state takes their place.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { getRatesDetailAPI, type TattooQuotation } from '@/app/api/profile';
import type { Envelope } from '@/app/http/response';
import { pictureHeight, pictureSize } from '@/app/pictureSize';
import { pictureUri } from '@/app/upload/pictures';
import { windowWidth } from '@/components/metrics';
import { colors, pageMargin2 } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, EmptyState, InitScreen, NetImage, Text } from '@/components/uiKit';

/**
 * Worked out once when the module loads. The style and the height calculation share it, so the
 * picture keeps its proportions.
 */
const WIDTH = windowWidth - 2 * pageMargin2;

/**
 * If the size can be told from the url, the height is scaled to `WIDTH` and rounded down, so 512.7
 * becomes 512.
 */
function SheetPicture({ url }: { url: string }) {
  // Without a height the picture measures itself.
  const height = pictureSize(url) && Math.floor(pictureHeight(url, WIDTH));
  return (
    <NetImage accessibilityLabel="价格表" source={pictureUri(url)} style={[styles.picture, { height }]} />
  );
}

/** A tattooist's price sheet, as customers read it. */
export class RatesDetailScreen extends InitScreen<'RatesDetail', TattooQuotation> {
  override getDataByApi() {
    return getRatesDetailAPI(this.navigationParams.userId);
  }

  /**
   * A response without data gives two undefined fields, which the body treats as an empty sheet
   * rather than an error.
   */
  override onRefreshSuccess({ data }: Envelope<TattooQuotation>) {
    return { content: data?.content, image_urls: data?.image_urls };
  }

  override rootStyle() {
    return styles.page;
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back bottomLine title="报价详情" />;
  }

  override renderSuccessBody() {
    const { content, image_urls } = this.state;
    // Just the first picture is shown, even if the sheet holds more.
    const picture = image_urls?.[0];
    if (!content && !picture) return <EmptyState kind="posts" />;
    // The `!!` turns an empty text into false. Without it the bare string would be rendered
    // outside a `Text`, which React Native does not allow.
    return (
      <ScrollView contentContainerStyle={styles.content}>
        {!!content && <Text style={styles.text}>{content}</Text>}
        {!!picture && <SheetPicture url={picture} />}
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  content: { gap: pageMargin2, padding: pageMargin2, paddingBottom: 40 },
  text: { fontSize: 15, lineHeight: 25 },
  picture: { width: WIDTH, borderRadius: 10 },
});
