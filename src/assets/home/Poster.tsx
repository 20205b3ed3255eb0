import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { Artwork } from '../Artwork';
import { colors } from '../colors';

export type PosterSize = { width: number; height: number };

type Props = PosterSize & {
  title: string;
  line: string;
  /** Takes light words. */
  dark?: boolean;
  /** The box that the shapes are drawn in. It is scaled to the poster's height and kept at its right end. */
  box: PosterSize;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A rounded picture with a title and a line of words at its left. */
export function Poster({ width, height, title, line, dark, box, style, children }: Props) {
  return (
    <View style={[styles.poster, dark && styles.dark, { width, height }, style]}>
      <Artwork
        width={(height * box.width) / box.height}
        height={height}
        viewBox={`0 0 ${box.width} ${box.height}`}
        style={styles.art}
      >
        {children}
      </Artwork>
      <Text style={[styles.title, dark && styles.lightTitle]}>{title}</Text>
      <Text style={[styles.line, dark && styles.lightLine]}>{line}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  poster: { paddingLeft: 14, borderRadius: 10, overflow: 'hidden', backgroundColor: colors.cream },
  dark: { backgroundColor: colors.slate },
  art: { position: 'absolute', top: 0, right: 0 },
  title: { fontSize: 17, lineHeight: 24, fontWeight: 'bold', color: colors.ink },
  lightTitle: { color: colors.white },
  line: { fontSize: 11, lineHeight: 17, color: colors.secondary },
  lightLine: { color: colors.accentSoft },
});
