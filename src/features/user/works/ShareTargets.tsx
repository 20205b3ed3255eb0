import Link from 'lucide-react-native/icons/link';
import Star from 'lucide-react-native/icons/star';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { copyText } from '@/app/clipboard';
import { UMSocial, type ShareRecord } from '@/app/host/UMSocial';
import { toast } from '@/app/toast';
import { SocialIcon } from '@/assets/social/SocialIcon';
import { colors, commonStyles } from '@/components/styles';
import { Grid, Text, Touchable } from '@/components/uiKit';
import type { Icon } from '@/components/widgets/IconButton';

function Disc({ icon: Glyph, ground, fill = 'none' }: { icon: Icon; ground: string; fill?: string }) {
  return (
    <View style={[commonStyles.center, styles.disc, { backgroundColor: ground }]}>
      <Glyph size={24} color={colors.white} fill={fill} />
    </View>
  );
}

function Target({
  label,
  onPress,
  children,
}: {
  label: string;
  onPress: () => unknown;
  children: ReactNode;
}) {
  return (
    <Touchable style={styles.target} onPress={onPress}>
      {children}
      <Text style={styles.label}>{label}</Text>
    </Touchable>
  );
}

/** The places that a link can be sent to, on a dark ground. */
export function ShareTargets({ record }: { record: ShareRecord }) {
  function copyLink() {
    copyText(record.link_url);
    toast('复制成功');
  }

  return (
    <Grid style={styles.grid}>
      <Target label="微信好友" onPress={() => UMSocial.share('1', record)}>
        <SocialIcon kind="wechat" />
      </Target>
      <Target label="朋友圈" onPress={() => UMSocial.share('2', record)}>
        <SocialIcon kind="moments" />
      </Target>
      <Target label="QQ好友" onPress={() => UMSocial.share('4', record)}>
        <SocialIcon kind="qq" />
      </Target>
      <Target label="QQ空间" onPress={() => UMSocial.share('5', record)}>
        <Disc icon={Star} ground={colors.yellow} fill={colors.white} />
      </Target>
      <Target label="新浪微博" onPress={() => UMSocial.share('0', record)}>
        <SocialIcon kind="weibo" />
      </Target>
      <Target label="复制链接" onPress={copyLink}>
        <Disc icon={Link} ground={colors.slate} />
      </Target>
    </Grid>
  );
}

const styles = StyleSheet.create({
  grid: { alignSelf: 'stretch', rowGap: 22 },
  target: { width: '33.3%', alignItems: 'center', gap: 8 },
  disc: { width: 48, height: 48, borderRadius: 24 },
  label: { fontSize: 12, color: colors.faint },
});
