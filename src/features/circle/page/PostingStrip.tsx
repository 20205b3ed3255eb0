import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { passesLogin } from '@/app/loginGate';
import { useNav, type ScreenNav } from '@/app/navigation/ScreenNav';
import { passesPhoneGate } from '@/app/phoneGate';
import type { Topic } from '@/app/records/topic';
import { CIRCLE_CONTENT_TIP } from '@/app/storage/keys';
import { hasSeen, markSeen } from '@/app/storage/seenMarks';
import { getOwnerInfo } from '@/app/store/store';
import { toastError } from '@/app/toast';
import { passesVLimit } from '@/app/vLimit';
import { colors } from '@/components/styles';
import { NavBar, PillButton } from '@/components/uiKit';
import { CircleContentTipDialog } from './CircleContentTipDialog';
import { postingRefusal } from './privilege';

const FROM_CIRCLE_PAGE = 1;

async function openPublishForm(nav: ScreenNav, topic: Topic) {
  if (!(await passesVLimit()) || nav.isCovered) return;
  const refusal = postingRefusal(topic.privilege, getOwnerInfo());
  if (refusal) toastError(refusal);
  else nav.push('CreateSquare', { topic: JSON.stringify(topic), isFrom: FROM_CIRCLE_PAGE });
}

/** The posting button at the foot of a circle's page, with the rules that show before a first post. */
export function PostingStrip({ topic }: { topic: Topic }) {
  const nav = useNav();
  const [showsTip, setShowsTip] = useState(false);
  const tipKey = `${CIRCLE_CONTENT_TIP}${topic.topicId}`;

  async function post() {
    if (!passesLogin() || !(await passesPhoneGate(nav))) return;
    if (await hasSeen(tipKey)) await openPublishForm(nav, topic);
    else setShowsTip(true);
  }

  function acceptTip() {
    setShowsTip(false);
    markSeen(tipKey);
    return openPublishForm(nav, topic);
  }

  return (
    <>
      <View style={styles.strip}>
        <LinearGradient colors={['rgba(255,255,255,0)', colors.white]} style={styles.mask} />
        <PillButton text="发帖参与圈子" height={42} style={styles.button} onPress={post} />
      </View>
      <CircleContentTipDialog visible={showsTip} know={acceptTip} onCancel={() => setShowsTip(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 55 + NavBar.IphoneXHeight,
    pointerEvents: 'box-none',
  },
  mask: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  button: { alignSelf: 'center', width: 180, boxShadow: '0 3px 10px rgba(255,110,0,0.35)' },
});
