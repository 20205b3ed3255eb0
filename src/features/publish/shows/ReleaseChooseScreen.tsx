import Camera from 'lucide-react-native/icons/camera';
import UserStar from 'lucide-react-native/icons/user-star';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { passesPhoneGate } from '@/app/phoneGate';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, Text, Touchable, WhiteScreen } from '@/components/uiKit';
import type { Icon } from '@/components/widgets/IconButton';
import { applyForFanShow } from './applyForFanShow';

interface CardProps {
  icon: Icon;
  color: string;
  title: string;
  line: string;
  badge?: string;
  /** Runs only for a user with a phone. */
  onChoose: () => unknown;
}

function ShowKindCard({ icon: Glyph, color, title, line, badge, onChoose }: CardProps) {
  return (
    <Touchable
      style={[commonStyles.row, styles.card]}
      onPress={async () => (await passesPhoneGate()) && onChoose()}
    >
      <View style={[commonStyles.center, styles.picture, { backgroundColor: color }]}>
        <Glyph size={26} strokeWidth={1.8} color={colors.white} />
      </View>
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.line}>{line}</Text>
      </View>
      {!!badge && <Text style={styles.badge}>{badge}</Text>}
    </Touchable>
  );
}

/** A tattooist chooses between the fan show and the buyer show. */
export class ReleaseChooseScreen extends WhiteScreen<'ReleaseChoose'> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="选择发布" />;
  }

  override renderBody() {
    return (
      <>
        <ShowKindCard
          icon={UserStar}
          color={colors.pink}
          title="Quorlin粉秀"
          line="仅限投稿本人照片"
          onChoose={applyForFanShow}
        />
        <ShowKindCard
          icon={Camera}
          color={colors.accent}
          title="买家秀"
          line="需客人出境，且可看到纹身作品"
          badge="可提升人气"
          onChoose={() => navigation.push('BuyShowRelease')}
        />
      </>
    );
  }
}

const styles = StyleSheet.create({
  card: {
    gap: 18,
    height: 108,
    marginTop: pageMargin2,
    marginHorizontal: pageMargin2,
    paddingHorizontal: 22,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.ground,
  },
  picture: { width: 48, height: 48, borderRadius: 14 },
  texts: { flex: 1, gap: 6 },
  title: { fontSize: 18, fontWeight: 'bold', color: colors.ink },
  line: { fontSize: 14, color: colors.muted },
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: 10,
    borderBottomLeftRadius: 10,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 22,
    color: colors.white,
    backgroundColor: colors.red,
  },
});
