/*
 * Draws the rows of the contact list and the visit list. Both kinds fill the shared `CustomerRow`
 * with a text looked up by what the customer did and with buttons of their own. A contact row only
 * reports which way was pressed and leaves the checks to its owner, while a visit row opens the
 * profile itself.
 */
import MessageCircle from 'lucide-react-native/icons/message-circle-more';
import Phone from 'lucide-react-native/icons/phone';
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { openProfile } from '@/app/navigation/openProfile';
import { isFan } from '@/app/roles';
import { SocialIcon } from '@/assets/social/SocialIcon';
import { dateStrFormat } from '@/components/dateFormat';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Avatar, Divider, IconButton, PillButton, Text, Touchable } from '@/components/uiKit';
import { CONTACT_TEXTS, MINI_PROGRAM_CONTACT, VISIT_TEXTS } from './customerTexts';
import type { CustomerContact, CustomerRecord, CustomerVisit } from './types';

interface RowProps<Data> {
  data: Data;
  /** The day's heading, above its first row. */
  title?: string;
}

export type ContactWay = 'profile' | 'weChat' | 'chat' | 'phone';

/**
 * The row's data goes along with the way, so one handler can serve the whole list.
 */
type ContactProps = RowProps<CustomerContact> & { onClick: (way: ContactWay, row: CustomerContact) => void };

/**
 * `memo` skips the row while `data`, `title` and `onClick` are the same as before. That helps only
 * as long as the list passes one lasting handler.
 */
export const CustomerContactRow = memo(function CustomerContactRow({ data, title, onClick }: ContactProps) {
  // `Number` also accepts a type that comes as text, so '6' counts as 6. Such a contact gets the
  // phone button alone, and no button without a number. The others get the chat button, and WeChat
  // too if there is an id.
  const isPhoneOnly = Number(data.type) === MINI_PROGRAM_CONTACT;
  // Makes the handler for one button: `by('phone')` returns a function that calls
  // `onClick('phone', data)`.
  const by = (way: ContactWay) => () => onClick(way, data);
  const glyph = { size: 16, color: colors.white };
  return (
    <CustomerRow data={data} title={title} deed={CONTACT_TEXTS[data.type ?? 0]} onAvatarPress={by('profile')}>
      {isPhoneOnly && !!data.phoneNum && (
        <IconButton
          {...glyph}
          icon={Phone}
          label="电话联系"
          style={[styles.round, styles.phone]}
          onPress={by('phone')}
        />
      )}
      {!isPhoneOnly && !!data.wxNum && (
        <Touchable accessibilityLabel="微信联系" onPress={by('weChat')}>
          <SocialIcon kind="wechat" size={30} />
        </Touchable>
      )}
      {!isPhoneOnly && (
        <IconButton
          {...glyph}
          icon={MessageCircle}
          label="私信联系"
          style={styles.round}
          onPress={by('chat')}
        />
      )}
    </CustomerRow>
  );
});

/**
 * The text is looked up by `visit`. A missing one falls back to 0, which is no key of
 * `VISIT_TEXTS`, so the row shows no deed.
 */
export const CustomerVisitRow = memo(function CustomerVisitRow({ data, title }: RowProps<CustomerVisit>) {
  // Shared by the avatar and the button, so both lead to the same profile.
  const view = () => openProfile(data.userInfo?.userId);
  return (
    <CustomerRow data={data} title={title} deed={VISIT_TEXTS[data.visit ?? 0]} onAvatarPress={view}>
      <PillButton outlined text="查看访客" height={30} style={styles.view} onPress={view} />
    </CustomerRow>
  );
});

/**
 * Asks only for the plain `CustomerRecord`, so the frame knows nothing of contacts or visits. What
 * differs between them comes in through `deed`, `onAvatarPress` and `children`.
 */
interface FrameProps extends RowProps<CustomerRecord> {
  deed?: string;
  onAvatarPress: () => void;
  /** The row's buttons. */
  children: ReactNode;
}

/**
 * The day's heading is drawn inside the row, not as an item of the list, so list indexes match the
 * records one to one. Whoever `isFan` does not accept is labelled a tattooist.
 */
function CustomerRow({ data: { userInfo, created }, title, deed, onAvatarPress, children }: FrameProps) {
  return (
    <View>
      {!!title && <Text style={styles.day}>{title}</Text>}
      <View style={styles.row}>
        <Touchable accessibilityLabel="查看主页" onPress={onAvatarPress}>
          <Avatar diameter={46} source={userInfo?.avatar} />
        </Touchable>
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {userInfo?.nickname}
          </Text>
          <Text style={styles.small}>{isFan(userInfo) ? '爱好者' : '纹身师'}</Text>
          <Text style={styles.deed}>{deed}</Text>
        </View>
        <View style={styles.end}>
          <Text style={styles.small}>{dateStrFormat(created, 'HH:mm')}</Text>
          <View style={[commonStyles.row, styles.buttons]}>{children}</View>
        </View>
      </View>
      <Divider style={styles.line} />
    </View>
  );
}

const styles = StyleSheet.create({
  day: {
    paddingHorizontal: pageMargin2,
    paddingTop: 16,
    fontSize: 16,
    fontWeight: 'bold',
    color: colors.ink,
  },
  row: { flexDirection: 'row', gap: 10, paddingHorizontal: pageMargin2, paddingVertical: 14 },
  texts: { flex: 1, gap: 3 },
  name: { fontSize: 15, color: colors.ink },
  small: { fontSize: 11, color: colors.muted },
  deed: { marginTop: 2, fontSize: 13, color: colors.secondary },
  end: { alignItems: 'flex-end', justifyContent: 'space-between' },
  buttons: { gap: 12 },
  round: { width: 30, height: 30, borderRadius: 15, backgroundColor: colors.accent },
  phone: { backgroundColor: colors.blue },
  view: { width: 74, paddingHorizontal: 0 },
  line: { marginLeft: 71 },
});
