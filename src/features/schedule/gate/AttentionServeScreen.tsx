/*
 * A help page with two ways to follow the service account in WeChat: search for it by name, or
 * save the QR code and scan it from the album. The picture shown and the file saved come from the
 * same address, so they are the same code.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { downloadToAlbum } from '@/app/downloadToAlbum';
import { FUWUHAO_QRCODE } from '@/app/links';
import { oneAtATime } from '@/app/oneAtATime';
import { Ribbon } from '@/assets/schedule/Ribbon';
import { colors } from '@/components/styles';
import { Divider, NetImage, PillButton, Text, WhiteScreen } from '@/components/uiKit';

export class AttentionServeScreen extends WhiteScreen<'AttentionServe'> {
  override getHeaderProps() {
    return { title: '关注服务号', back: true };
  }

  override renderBody() {
    return (
      <ScrollView contentContainerStyle={styles.page}>
        <Way title="方法一">
          1 在微信搜索公众号<Text style={styles.bold}>{' "Quorlin服务号" '}</Text>⟶ 2 关注
        </Way>
        <Way title="方法二">
          1 保存一下二维码 ⟶ 2<Text style={[styles.bold, styles.red]}>{' 用微信从相册选图扫码 '}</Text>⟶ 3
          关注
        </Way>
        <NetImage accessibilityLabel="服务号二维码" source={FUWUHAO_QRCODE} style={styles.code} />
        <PillButton
          text="保存二维码到相册"
          height={48}
          color={colors.red}
          style={styles.save}
          onPress={this._save}
        />
      </ScrollView>
    );
  }

  /**
   * A field, so the wrapper is made once and outlives redraws; one made in `renderBody` could not
   * know of a save begun earlier. Nothing here handles the result, so messages to the user come
   * from `downloadToAlbum`.
   */
  private readonly _save = oneAtATime(() => downloadToAlbum(FUWUHAO_QRCODE));
}

/**
 * The children sit in one `Text`, so plain and bold parts flow as a single centred paragraph.
 * Callers put the spaces around bold parts inside string literals, because JSX drops those at line
 * breaks.
 */
function Way({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.way}>
      <Ribbon caption={title} />
      <Divider style={styles.line} />
      <Text style={styles.steps}>{children}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 32, paddingHorizontal: 15, paddingVertical: 32 },
  way: { alignSelf: 'stretch', alignItems: 'center', gap: 14 },
  line: { alignSelf: 'stretch' },
  steps: { fontSize: 13, lineHeight: 22, textAlign: 'center' },
  bold: { fontWeight: 'bold' },
  red: { color: colors.red },
  code: { width: 110, height: 110 },
  save: { alignSelf: 'stretch', marginHorizontal: 12 },
});
