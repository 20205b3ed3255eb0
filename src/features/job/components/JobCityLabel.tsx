/*
 * Shows the names found for a city and an area as one small chip, joined by a hyphen. When the
 * lookup returns no names the joined text is empty and nothing is rendered, so callers need no
 * check.
 */
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import type { RegionCode } from '@/app/records/common';
import { knownRegionNames } from '@/app/regions';
import { colors, pageBgColor } from '@/components/styles';
import { Text } from '@/components/uiKit';

interface Props {
  cityCode?: RegionCode;
  areaCode?: RegionCode;
  style?: StyleProp<TextStyle>;
}

export function JobCityLabel({ cityCode, areaCode, style }: Props) {
  const place = knownRegionNames(cityCode, areaCode).join('-');
  return place ? <Text style={[styles.chip, style]}>{place}</Text> : null;
}

const styles = StyleSheet.create({
  chip: {
    paddingHorizontal: 8,
    borderRadius: 10,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 20,
    color: colors.muted,
    backgroundColor: pageBgColor,
  },
});
