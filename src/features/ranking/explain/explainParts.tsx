/*
 * Supplies the building blocks of the explanation pages: a scrolling frame with a banner,
 * headings, paragraphs, links and folds. The screens pass in the texts and handlers, and only a
 * fold has state, namely whether it is open. A link is given a name instead of a text, so its
 * wording stays in `sections`.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { RankBanner, type RankBannerKind } from '@/assets/ranking/RankBanner';
import { scaled, windowWidth } from '@/components/metrics';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { ArrowLink, Divider, Text, Touchable } from '@/components/uiKit';
import { LINK_TEXTS, type LinkName } from './sections';

export function ExplainPage({ banner, children }: { banner: RankBannerKind; children: ReactNode }) {
  // The banner sits inside the ScrollView, so it scrolls away with the text.
  return (
    <ScrollView>
      <RankBanner kind={banner} width={windowWidth} height={scaled(140)} />
      <View style={styles.page}>{children}</View>
    </ScrollView>
  );
}

export const Heading = ({ children }: { children: string }) => <Text style={styles.heading}>{children}</Text>;

/**
 * Takes one string, so a caller with several lines joins them with line breaks first.
 */
export const Paragraph = ({ children }: { children: string }) => (
  <Text style={styles.paragraph}>{children}</Text>
);

/**
 * The colour also follows from the name: the contest link is blue, the others have the accent
 * colour.
 */
export function ExplainLink({ name, onPress }: { name: LinkName; onPress: () => unknown }) {
  return (
    <ArrowLink
      underlined
      text={LINK_TEXTS[name]}
      fontSize={14}
      color={name === 'contest' ? colors.blue : colors.accent}
      hitSlop={0}
      style={styles.link}
      onPress={onPress}
    />
  );
}

/** A title that opens and shuts what lies under it. It starts shut. */
export function Fold({ title, children }: { title: string; children: ReactNode }) {
  // Each fold has its own state, so several can be open at once. Shutting one unmounts its
  // children, and any state they hold is lost.
  const [isOpen, setIsOpen] = useState(false);
  // The capital letter is needed: JSX would take a lower-case name for a built-in element, not for
  // this variable.
  const Mark = isOpen ? ChevronUp : ChevronDown;
  return (
    <View>
      <Touchable
        aria-expanded={isOpen}
        style={[commonStyles.row, styles.fold]}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Text style={styles.foldTitle}>{title}</Text>
        <Mark size={16} color={colors.muted} />
      </Touchable>
      {isOpen && <View style={styles.folded}>{children}</View>}
      <Divider />
    </View>
  );
}

const styles = StyleSheet.create({
  // The last line scrolls clear of the floating button.
  page: { paddingHorizontal: pageMargin2, paddingBottom: 120 },
  heading: { marginTop: 24, marginBottom: 6, fontSize: 17, fontWeight: 'bold', color: colors.ink },
  paragraph: { marginBottom: 6, fontSize: 13, lineHeight: 24, color: colors.secondary },
  link: { alignSelf: 'flex-start', height: 34 },
  fold: { height: 50 },
  foldTitle: { flex: 1, fontSize: 15 },
  folded: { paddingBottom: 8 },
});
