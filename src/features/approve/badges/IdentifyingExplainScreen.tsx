/*
 * Draws one explanation from `EXPLANATIONS`, chosen by the `type` parameter, and adds links below
 * it for tattooists. The header and the body both go through the `explanation` getter, so they
 * agree on the entry. The badge of that entry then decides which links are offered. Other users
 * see the same text with no links.
 */
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { isTattoo } from '@/app/roles';
import { toast } from '@/app/toast';
import { Badge, type BadgeKind } from '@/assets/badges/Badge';
import { scaled, windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { ArrowLink, Body, Text } from '@/components/uiKit';
import { ApprovalScreen } from '../components/ApprovalScreen';
import { Banner } from '../components/brochure';
import { EXPLANATIONS, MEDAL_TITLE } from './explanations';

interface Link {
  text: string;
  /**
   * Blue when absent.
   */
  color?: string;
  onPress: () => unknown;
}

/** Says what a badge stands for, and shows tattooists the road to it. */
export class IdentifyingExplainScreen extends ApprovalScreen<'IdentifyingExplain'> {
  /**
   * The texts are constants and the rest comes from the parameters and the owner's record, so
   * there is nothing to load first.
   */
  override needInit() {
    return false;
  }

  override getHeaderProps() {
    return { title: this.explanation?.title ?? MEDAL_TITLE, bottomLine: true };
  }

  override renderSuccessBody() {
    // A number without an entry, such as 9, leaves the page empty under the general medal title.
    if (!this.explanation) return null;
    const { badge, slogan, question, paragraphs } = this.explanation;
    const links = isTattoo(this.ownerInfo) ? this.linksTo(badge) : [];
    return (
      <Body>
        <Banner title={slogan[0]} line={slogan[1]} style={styles.banner}>
          <Badge kind={badge} size={scaled(78)} />
        </Banner>
        <View style={styles.words}>
          <Text style={styles.question}>{question}</Text>
          {paragraphs.map((paragraph) => (
            <Text key={paragraph} style={styles.paragraph}>
              {paragraph}
            </Text>
          ))}
          <View style={[commonStyles.row, styles.links]}>
            {links.map(({ color = colors.blue, ...link }) => (
              <ArrowLink key={link.text} {...link} color={color} fontSize={14} underlined />
            ))}
          </View>
        </View>
      </Body>
    );
  }

  private get explanation() {
    // The parameter may be text: "3" gives 3, the gold medal. A missing one gives 0, and text that
    // is no number gives NaN. Both are falsy and fall back to 1, the signing guarantee.
    return EXPLANATIONS[Number(this.navigationParams.type ?? 0) || 1];
  }

  private linksTo(badge: BadgeKind): Link[] {
    if (badge === 'guarantee') return [{ text: '了解签约', onPress: () => navigation.push('SignTattoo') }];
    if (badge === 'realName') return [{ text: '前去认证', onPress: () => navigation.push('NameApprove') }];
    // What is left are the three medals, which share one application and one contest.
    return [
      { text: '申请手艺认证', color: colors.accent, onPress: this._applyForSkill },
      { text: 'Vantero', onPress: () => navigation.push('WorkVoteHomeNew') },
    ];
  }

  /**
   * An arrow property, since it is handed on as `onPress` without its object.
   */
  private readonly _applyForSkill = () => {
    // `Number` matters here: the text "0" would be truthy by itself, but becomes 0 and so opens
    // the application. Any other number only gets the toast.
    if (Number(this.ownerInfo.handicraft_v)) toast('已认证');
    else navigation.push('SkillApprove');
  };
}

const styles = StyleSheet.create({
  banner: { height: (windowWidth * 292) / 750, paddingRight: 32 },
  words: { gap: 12, padding: 22 },
  question: { fontSize: 18, fontWeight: 'bold', color: colors.ink },
  paragraph: { fontSize: 14, lineHeight: 24, color: colors.secondary },
  links: { gap: 24, marginTop: 10 },
});
