import MapPin from 'lucide-react-native/icons/map-pin';
import { StyleSheet, View } from 'react-native';
import type { UserInfo } from '@/app/records/user';
import { isTattoo } from '@/app/roles';
import { Badge } from '@/assets/badges/Badge';
import { BadgeLabel, type BadgeLabelKind } from '@/assets/badges/BadgeLabel';
import { metals, type Metal } from '@/assets/colors';
import { GenderMark } from '@/assets/marks/GenderMark';
import { explainBadge, isExplained } from '@/components/approval/explainBadge';
import { craftMedals } from '@/components/approval/userBadges';
import { colors, commonStyles } from '@/components/styles';
import { Grid, Text, Touchable } from '@/components/uiKit';
import { GLASS } from './layout';
import { placeOf } from './placeOf';

const HEIGHT = 20;

const isMedal = (kind: BadgeLabelKind): kind is Metal => kind in metals;

function badgesOf(user: UserInfo): BadgeLabelKind[] {
  if (!isTattoo(user)) return [];
  if (user.officialAccount) return ['officialAccount'];
  if (!user.v) return ['uncertified'];
  const badges: BadgeLabelKind[] = ['realNamePill'];
  if (user.bao) badges.push('guarantee');
  const [medal] = craftMedals(user);
  if (medal) badges.push(medal);
  else if (user.handicraft_v === 1) badges.push('craftPill');
  return badges;
}

/** Where the user lives, their gender, and a tattooist's years and badges. */
export function HeaderTags({ user }: { user: UserInfo }) {
  const place = placeOf(user);
  return (
    <Grid style={styles.row}>
      {place ? (
        <View style={[commonStyles.row, styles.chip]}>
          <MapPin size={11} color={colors.white} />
          <Text style={styles.text}>{place}</Text>
        </View>
      ) : null}
      <GenderMark gender={user.gender === 0 ? 'female' : 'male'} size={HEIGHT} />
      {isTattoo(user) && !!user.workVYear && (
        <View style={[commonStyles.row, styles.chip]}>
          <Text style={styles.text}>{`从业${user.workVYear}年`}</Text>
        </View>
      )}
      {badgesOf(user).map((kind) => {
        const label = isMedal(kind) ? (
          <Badge key={kind} kind={kind} size={HEIGHT + 2} />
        ) : (
          <BadgeLabel key={kind} kind={kind} height={HEIGHT} />
        );
        if (!isExplained(kind)) return label;
        return (
          <Touchable key={kind} onPress={() => explainBadge(kind)}>
            {label}
          </Touchable>
        );
      })}
    </Grid>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: 5 },
  chip: { height: HEIGHT, gap: 3, paddingHorizontal: 7, borderRadius: HEIGHT / 2, backgroundColor: GLASS },
  text: { fontSize: 11, color: colors.white },
});
