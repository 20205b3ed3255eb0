import { StyleSheet, View } from 'react-native';
import { showImageViewer } from '@/app/host/ImagePreview';
import { openProfile } from '@/app/navigation/openProfile';
import { sameId } from '@/app/records/common';
import type { UserInfo } from '@/app/records/user';
import { windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { Avatar, NetImage, Text, Touchable } from '@/components/uiKit';
import type { ChatMessage } from '../types';
import { contentOf, pictureBox, senderOf } from './messageRules';
import { QuestionCard } from './QuestionCard';

interface Props {
  message: ChatMessage;
  viewer: UserInfo;
  onWeChat: () => unknown;
  onAskDelete: (message: ChatMessage) => void;
}

export function MessageRow({ message, viewer, onWeChat, onAskDelete }: Props) {
  const content = contentOf(message);
  if (!content) return null;
  const sender = senderOf(message);
  const isOwn = sameId(sender.userId, viewer.userId);
  const askDelete = () => onAskDelete(message);

  return (
    <View style={[styles.row, isOwn && styles.ownRow]}>
      <Touchable
        accessibilityLabel={isOwn ? '我的头像' : '对方头像'}
        onPress={() => openProfile(sender.userId)}
      >
        <Avatar diameter={36} source={isOwn ? viewer.avatar : sender.avatar} />
      </Touchable>
      {content.kind === 'card' && (
        <QuestionCard title={content.title} sender={sender} onWeChat={onWeChat} onLongPress={askDelete} />
      )}
      {content.kind === 'text' && (
        <Touchable style={[styles.bubble, isOwn ? styles.own : styles.theirs]} onLongPress={askDelete}>
          <Text style={[styles.text, isOwn && styles.ownText]}>{content.text}</Text>
        </Touchable>
      )}
      {content.kind === 'picture' && (
        <Touchable
          accessibilityLabel="图片消息"
          onPress={() => showImageViewer({ imageUrls: [content.url], index: 0 })}
          onLongPress={askDelete}
        >
          <NetImage source={content.url} style={[styles.picture, pictureBox(content.url, windowWidth)]} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8, paddingHorizontal: 12, paddingVertical: 7 },
  ownRow: { flexDirection: 'row-reverse' },
  bubble: {
    maxWidth: windowWidth * 0.6,
    minHeight: 36,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 12,
  },
  theirs: { borderTopLeftRadius: 3, backgroundColor: colors.white },
  own: { borderTopRightRadius: 3, backgroundColor: colors.blue },
  text: { fontSize: 15, lineHeight: 21, color: colors.ink },
  ownText: { color: colors.white },
  picture: { borderRadius: 8, backgroundColor: colors.mist },
});
