/*
 * Shows who a learner is and what they hope to learn, from one consultation record. The header
 * leaves the user to the feed's author header, and the facts go to `FactsBlock`. Whether the
 * profile opens and the age shows is for the caller to decide.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { commonStyles } from '@/components/styles';
import { FeedAuthorHeader } from '@/features/feed/components/FeedAuthorHeader';
import { placeText } from '../texts';
import type { Consultation } from '../types';
import { FactsBlock } from './FactsBlock';

interface HeaderProps {
  item: Consultation;
  opensProfile?: boolean;
  /** Ends the row. */
  children?: ReactNode;
}

export function LearnerHeader({ item, opensProfile = false, children }: HeaderProps) {
  return (
    <View style={[commonStyles.row, styles.header]}>
      <FeedAuthorHeader
        userInfo={item.userInfo}
        avatarWidth={38}
        avatarStyle={styles.avatar}
        canPress={opensProfile}
      />
      {children}
    </View>
  );
}

export function LearnerFacts({ item, showAge }: { item: Consultation; showAge?: boolean }) {
  // A missing field leaves its label standing alone. Without `showAge` the spread adds nothing, so
  // the city is the only fact of its row and no divider follows it.
  const { age = '', gradeStr = '', learningBasedStr = '', learningTimeStr = '' } = item;
  return (
    <FactsBlock
      rows={[
        [{ text: `所在城市：${placeText(item)}` }, ...(showAge ? [{ text: `年龄：${age}` }] : [])],
        [{ text: `学历：${gradeStr}` }, { text: `是否有基础：${learningBasedStr}` }],
        [{ text: `什么时候学： ${learningTimeStr}`, stressed: true }],
      ]}
    />
  );
}

const styles = StyleSheet.create({
  header: { justifyContent: 'space-between', gap: 8 },
  avatar: { marginLeft: 0 },
});
