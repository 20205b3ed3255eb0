import MessageCircleQuestionMark from 'lucide-react-native/icons/message-circle-question-mark';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import type { Feed } from '@/app/records/feed';
import type { InterLocution } from '@/app/records/interLocution';
import { EmojiText } from '@/components/emoji/EmojiText';
import { scaled, windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { Avatar, NetImage, RedTag, SectionHeading, Text, Touchable } from '@/components/uiKit';
import { openQuestion } from '@/features/feed/actions/open';

function HotReply({ reply: { userInfo, content } }: { reply: Feed }) {
  return (
    <View style={styles.reply}>
      <View style={[commonStyles.row, styles.replier]}>
        <Avatar source={userInfo?.avatar} diameter={24} />
        <Text numberOfLines={1} style={styles.nickname}>
          {userInfo?.nickname}
        </Text>
        <RedTag>热门回复</RedTag>
      </View>
      <EmojiText numberOfLines={1} textContent={content} textStyles={styles.replyText} />
    </View>
  );
}

export function InterLocutionRecommendBlock({ question }: { question: Partial<InterLocution> }) {
  const { interLocutionId, imgUrlList, title = '', content, hotReplyFeed } = question;
  return (
    <View style={styles.panel}>
      <SectionHeading title="讨论专区" onLink={() => navigation.push('InterLocutionList')} />
      <Touchable style={styles.card} onPress={() => openQuestion(interLocutionId)}>
        <NetImage source={imgUrlList?.[0]} style={styles.picture} />
        <View style={styles.texts}>
          <Text style={styles.title}>{`【话题】${title}`}</Text>
          {content ? <Text style={styles.content}>{content}</Text> : null}
          {hotReplyFeed && <HotReply reply={hotReplyFeed} />}
        </View>
        <View style={styles.mark}>
          <MessageCircleQuestionMark size={18} color={colors.white} />
        </View>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { paddingHorizontal: 15, paddingBottom: 8, backgroundColor: colors.band },
  card: { borderRadius: 10, overflow: 'hidden', backgroundColor: colors.white },
  picture: { width: windowWidth - 30, height: scaled(150), backgroundColor: colors.line },
  texts: { gap: 8, padding: 12 },
  title: { fontSize: 16, lineHeight: 23, fontWeight: '600', color: colors.ink },
  content: { fontSize: 13, lineHeight: 20, color: colors.secondary },
  reply: { gap: 7, padding: 10, borderRadius: 6, backgroundColor: colors.ground },
  replier: { gap: 6 },
  nickname: { flexShrink: 1, fontSize: 12, color: colors.secondary },
  replyText: { fontSize: 13, color: colors.text },
  mark: {
    position: 'absolute',
    top: 0,
    right: 0,
    padding: 7,
    borderBottomLeftRadius: 10,
    backgroundColor: colors.accent,
  },
});
