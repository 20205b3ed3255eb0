/*
 * Shows the host's chat as a list of messages above a row of tools. Both the messages and the
 * signed-in user are watched, so a posted message or a change of user redraws the page. The tools
 * push the layer's screens with the chat partner as parameter, and what those screens send comes
 * back through the shared conversation.
 */
import { useMemo } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { sameId } from '@/app/records/common';
import { useWatched } from '@/app/Watched';
import { chatPartnerFor } from '../../examples/chat';
import { ids } from '../../seed/ids';
import type { EngineMessage } from '../Conversation';
import { useHost } from '../HostContext';
import { palette, safeArea } from '../look';
import { PageFrame } from './PageFrame';

export const CONVERSATION_PAGE = 'HostChat';

/** The fan talks to the tattooist, and everybody else to the fan. */
export function useChatPartner() {
  const { state, origin } = useHost().core;
  // Depends on the watched user, so signing in as somebody else swaps the partner without leaving
  // the page.
  const isFan = sameId(useWatched(state.app).userInfo?.userId, ids.users.fan);
  // Keeps the same partner object between renders until the role or the origin changes.
  return useMemo(() => chatPartnerFor(isFan ? 'fan' : 'tattooist', origin), [isFan, origin]);
}

/** A conversation of the host's own chat: what its engine was handed, and the routes that it opens. */
export function ConversationPage() {
  const { screens, conversation } = useHost().core;
  const messages = useWatched(conversation.messages);
  const partner = useChatPartner();

  // Each route expects the partner in its own shape: ChatReceipt takes it bare, ChatUser under
  // userInfo, others under info, and ProductList gets nothing. The route also serves as the React
  // key below, so no route may appear twice.
  const tools: [label: string, route: string, params?: object][] = [
    ['转账', 'ChatPay', { info: partner }],
    ['收款', 'ChatReceipt', partner],
    ['作品', 'ProductList'],
    ['名片', 'UserList', { info: partner }],
    ['特价', 'SaleList', { info: partner }],
    ['资料', 'ChatUser', { userInfo: partner }],
  ];

  // Only a message with an order can be pressed, and it opens the order's own route with its id.
  // The index works as a key as long as messages are added at the end or cleared together.
  const renderMessage = ({ kind, text, note, order }: EngineMessage, index: number) => (
    <Pressable
      key={index}
      disabled={!order}
      style={styles.message}
      onPress={() => order && screens.push(order.route, { orderId: order.id })}
    >
      <Text style={styles.text}>{`[${kind}] ${text}`}</Text>
      {!!note && <Text style={styles.note}>{note}</Text>}
      {order && <Text style={styles.state}>{order.state}</Text>}
    </Pressable>
  );

  // The tool row adds the bottom inset as padding, so that the labels stay clear of the home
  // indicator; where there is none the inset is 0.
  return (
    <PageFrame title={partner.nickname ?? ''}>
      <ScrollView style={styles.body} contentContainerStyle={styles.messages}>
        {messages.map(renderMessage)}
      </ScrollView>
      <View style={[styles.tools, { paddingBottom: safeArea().bottom }]}>
        {tools.map(([label, route, params]) => (
          <Pressable
            key={route}
            accessibilityRole="button"
            style={styles.tool}
            onPress={() => screens.push(route, params)}
          >
            <Text style={styles.toolLabel}>{label}</Text>
          </Pressable>
        ))}
      </View>
    </PageFrame>
  );
}

const styles = StyleSheet.create({
  body: { backgroundColor: palette.page },
  messages: { gap: 12, padding: 16 },
  message: { gap: 6, padding: 14, borderRadius: 12, backgroundColor: palette.surface },
  text: { fontSize: 15, fontWeight: '600', color: palette.text },
  note: { fontSize: 13, color: palette.muted },
  state: { fontSize: 13, color: palette.action },
  tools: { flexDirection: 'row' },
  tool: { flex: 1, height: 52, alignItems: 'center', justifyContent: 'center' },
  toolLabel: { fontSize: 15, color: palette.action },
});
