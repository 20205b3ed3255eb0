/*
 * Shows a centred picture, a title and lines of text for the state of a request. The two flags
 * pick the picture only; the wording comes wholly from the caller.
 */
import { StyleSheet } from 'react-native';
import { ApprovedPicture } from '@/assets/approve/ApprovedPicture';
import { RejectedPicture } from '@/assets/company/RejectedPicture';
import { WaitingPicture } from '@/assets/login/WaitingPicture';
import { Body } from '../layout/Body';
import { colors } from '../styles';
import { Text } from './Text';

interface Props {
  title: string;
  /**
   * Each line doubles as its React key, so the lines must differ from one another.
   */
  lines: string[];
  passed?: boolean;
  rejected?: boolean;
}

/** Says where a request stands with the staff who review it. */
export function VerdictNotice({ title, lines, passed, rejected }: Props) {
  // This choice counts only while rejected is falsy, as rejected wins over passed. With neither
  // flag set the waiting picture is drawn.
  const Picture = passed ? ApprovedPicture : WaitingPicture;
  return (
    <Body contentContainerStyle={styles.notice}>
      {rejected ? <RejectedPicture size={150} /> : <Picture size={150} />}
      <Text style={styles.title}>{title}</Text>
      {lines.map((line) => (
        <Text key={line} style={styles.line}>
          {line}
        </Text>
      ))}
    </Body>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: 8, paddingTop: 56, paddingHorizontal: 24 },
  title: { marginTop: 14, marginBottom: 2, fontSize: 18, fontWeight: '600', color: colors.ink },
  line: { fontSize: 13, lineHeight: 20, color: colors.muted, textAlign: 'center' },
});
