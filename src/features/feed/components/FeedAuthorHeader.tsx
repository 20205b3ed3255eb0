import { memo, type ReactNode } from 'react';
import { StyleSheet, View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';
import { openProfile } from '@/app/navigation/openProfile';
import type { UserInfo } from '@/app/records/user';
import { Badge } from '@/assets/badges/Badge';
import { BadgeLabel } from '@/assets/badges/BadgeLabel';
import { ApproveBadgeLinks } from '@/components/approval/ApproveBadgeLinks';
import { commonStyles, pageMargin2 } from '@/components/styles';
import { Avatar, Text, Touchable } from '@/components/uiKit';
import { shopLine } from '@/components/widgets/shopLine';

interface Props {
  userInfo?: UserInfo;
  /** Lets the avatar and the name open the profile. Badges open their explanations regardless. */
  canPress?: boolean;
  /** Puts the author's city before the shop. */
  showCity?: boolean;
  topped?: unknown;
  avatarWidth?: number;
  avatarStyle?: StyleProp<ImageStyle>;
  nameMaxWidth?: number;
  /** 0 for no limit. */
  subNameMaxWidth?: number;
  /** Ends the name row. */
  renderExtraView?: () => ReactNode;
  style?: StyleProp<ViewStyle>;
}

export const FeedAuthorHeader = memo(function FeedAuthorHeader({
  userInfo,
  canPress,
  showCity,
  topped,
  avatarWidth = 34,
  avatarStyle,
  nameMaxWidth = 100,
  subNameMaxWidth,
  renderExtraView,
  style,
}: Props) {
  const author = userInfo ?? {};
  // Plain views leave the tap to the card or row around them.
  const Link = canPress ? Touchable : View;
  const link = canPress ? { onPress: () => openProfile(author.userId) } : {};

  return (
    <View style={[commonStyles.row, styles.shrinking, style]}>
      <Link {...link} accessibilityLabel={`${author.nickname ?? '用户'}的头像`}>
        <Avatar source={author.avatar} diameter={avatarWidth} style={[styles.avatar, avatarStyle]} />
        {author.v ? <Badge kind="realName" style={styles.tick} /> : null}
      </Link>
      <View style={styles.shrinking}>
        <View style={commonStyles.row}>
          {author.nickname ? (
            <Link {...link} style={[styles.shrinking, { maxWidth: nameMaxWidth }]}>
              <Text numberOfLines={1} style={styles.name}>
                {author.nickname}
              </Text>
            </Link>
          ) : null}
          <View style={styles.badges}>
            {/* Without it, the first badge would stay however little room there is. */}
            <View />
            <ApproveBadgeLinks userInfo={author} />
          </View>
          {topped ? <BadgeLabel kind="topped" style={styles.topped} /> : null}
          {renderExtraView?.()}
        </View>
        <Text numberOfLines={1} style={[styles.shop, subNameMaxWidth ? { maxWidth: subNameMaxWidth } : null]}>
          {shopLine(author, showCity)}
        </Text>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  shrinking: { flexShrink: 1 },
  avatar: { marginLeft: pageMargin2, marginRight: 10 },
  tick: { position: 'absolute', right: 8, bottom: 0 },
  // They give way to the name: those that do not fit wrap out of sight.
  badges: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    flexShrink: 1e5,
    rowGap: 20,
    maxHeight: 20,
    overflow: 'hidden',
  },
  name: { fontSize: 14, fontWeight: '500', color: '#353535' },
  topped: { marginLeft: 5 },
  shop: { marginTop: 4, fontSize: 12, color: '#a1a2a5' },
});
