/*
 * Explains a shop's badges as a list of sections, each with a badge, a name and a text. The shop's
 * guarantee state arrives as a navigation parameter and selects the sections from a fixed table,
 * so nothing is fetched.
 */
import { StyleSheet, View } from 'react-native';
import { Badge, type BadgeKind } from '@/assets/badges/Badge';
import { colors, commonStyles } from '@/components/styles';
import { Body, Divider, Text, WhiteScreen } from '@/components/uiKit';
import { GuaranteeState } from '../shopRules';

/**
 * The name doubles as the React key in `renderBody`, so no two sections shown together may share
 * one.
 */
type Section = [badge: BadgeKind, name: string, text: string];

const SIGNED: Section = [
  'guarantee',
  '签约保障',
  '该店铺已与Quorlin签订服务保障协议，承诺作品优质且真实，为消费者提供保障',
];
const NOT_SIGNED: Section = [
  'uncertified',
  '未签约保障',
  '该店铺未与Quorlin签约，未缴纳保障金，未进行作品审核，交易前请先查看店铺往期作品。',
];
const CERTIFIED: Section = [
  'shopApproval',
  '营业认证',
  '该店铺已通过营业地址信息审核，并承诺店铺环境图真实有效',
];
const NOT_CERTIFIED: Section = ['uncertified', '未认证', '该店铺还未通过营业地址信息审核，请谨慎选择'];
const REAL_NAME: Section = ['realName', '实名认证', '该店铺主理人已通过实名认证，身份信息已在Quorlin备案'];

/**
 * A signed shop is presented as certified too, whereas a certified one is told apart by the
 * unsigned section. Any state without an entry here falls back to `NOT_CERTIFIED`.
 */
const STANDINGS: Record<number, Section[]> = {
  [GuaranteeState.signed]: [SIGNED, CERTIFIED],
  [GuaranteeState.certified]: [NOT_SIGNED, CERTIFIED],
};

/** What a shop's badges mean. */
export class ServeSafeguardScreen extends WhiteScreen<'ServeSafeguard'> {
  override getHeaderProps() {
    return { title: '认证服务', back: true };
  }

  override renderBody() {
    // The real-name section closes the list whatever the state. `signed` thus gives `SIGNED`,
    // `CERTIFIED`, `REAL_NAME`, and an unlisted state gives `NOT_CERTIFIED`, `REAL_NAME`.
    const sections = [...(STANDINGS[this.navigationParams.state] ?? [NOT_CERTIFIED]), REAL_NAME];
    return (
      <Body>
        {sections.map(([badge, name, text], index) => (
          <View key={name}>
            {index > 0 && <Divider inset={20} />}
            <View style={styles.section}>
              <View style={[commonStyles.row, styles.badge]}>
                <View aria-hidden>
                  <Badge kind={badge} size={21} />
                </View>
                <Text style={styles.name}>{name}</Text>
              </View>
              <Text style={styles.text}>{text}</Text>
            </View>
          </View>
        ))}
      </Body>
    );
  }
}

const styles = StyleSheet.create({
  section: { gap: 10, paddingHorizontal: 20, paddingVertical: 22 },
  badge: { gap: 8 },
  name: { fontSize: 16, fontWeight: '600', color: colors.ink },
  text: { fontSize: 14, lineHeight: 22, color: colors.secondary },
});
