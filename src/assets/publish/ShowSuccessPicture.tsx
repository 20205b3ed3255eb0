/*
 * Shows the picture of a successful submission: an owl with a green tick on a pale disc, then a
 * title, a line of explanation and a button shape, stacked in a white box of fixed size. It takes
 * no props, and the button is plain styled text without a press handler.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Circle, Path } from 'react-native-svg';

import { Artwork } from '../Artwork';
import { OwlFace } from '../brand/OwlFace';
import { colors } from '../colors';

export function ShowSuccessPicture() {
  // The green seal is painted after the owl so that it overlaps it, and its white outline keeps
  // the two apart.
  return (
    <View style={styles.picture}>
      <Artwork width={160} height={112} viewBox="0 0 160 112">
        <Circle cx={80} cy={60} r={48} fill={colors.accentPale} />
        <OwlFace feathers={colors.slate} eyes={colors.white} transform="translate(46 26) scale(1.06)" />
        <Circle cx={114} cy={88} r={14} fill={colors.green} stroke={colors.white} strokeWidth={3} />
        <Path d="m108 88 4.5 4.5 8-9" fill="none" stroke={colors.white} strokeWidth={3} />
        <Path d="M20 28v12M14 34h12M138 18v9M133.5 22.5h9" stroke={colors.accent} strokeWidth={2.5} />
        <Path d="m14 76 7-4m122-16 7 3" stroke={colors.pink} strokeWidth={3.5} />
        <Circle cx={42} cy={12} r={3} fill={colors.yellow} />
      </Artwork>
      <Text style={styles.title}>投稿成功</Text>
      <Text style={styles.line}>审核通过后即可登上粉秀</Text>
      <Text style={styles.button}>好的</Text>
    </View>
  );
}

/**
 * The button gets its height from `lineHeight`: 38 is twice the radius of 19, which gives fully
 * round ends and centres a single line of text. The clipping keeps the background within those
 * ends.
 */
const styles = StyleSheet.create({
  picture: {
    width: 241,
    height: 253,
    alignItems: 'center',
    paddingTop: 10,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  title: { marginTop: 8, fontSize: 18, fontWeight: 'bold', color: colors.ink },
  line: { marginTop: 6, fontSize: 13, color: colors.muted },
  button: {
    width: 170,
    marginTop: 16,
    borderRadius: 19,
    overflow: 'hidden',
    fontSize: 15,
    lineHeight: 38,
    textAlign: 'center',
    color: colors.white,
    backgroundColor: colors.accent,
  },
});
