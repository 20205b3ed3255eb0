import { useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { setCloseUserAPI, setUserGrayTypeAPI } from '@/app/api/users';
import type { ApiResponse } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import type { UserInfo } from '@/app/records/user';
import { isTattoo } from '@/app/roles';
import { ACTION_FAILED, toastMessage, toastOutcome } from '@/app/toast';
import { BottomSheet } from '@/components/dialogs/BottomSheet';
import { ConfirmDialog } from '@/components/dialogs/ConfirmDialog';
import { windowWidth } from '@/components/metrics';
import { colors, pageMargin2 } from '@/components/styles';
import { Grid, PillButton, Text, TextButton } from '@/components/uiKit';
import { postThousandProgramJoin } from '@/features/staff/api';

/** What a reference to the panel holds. */
export interface StaffPanel {
  show(): void;
}

interface Props {
  user: UserInfo;
  /** A ban was tried, with whatever outcome. */
  onBanned: () => unknown;
  ref?: Ref<StaffPanel>;
}

interface Action {
  text: string;
  /** Asked before the action runs. */
  question?: string;
  run: () => unknown;
}

const BANNED_OUTRIGHT = 3;
const GrayType = { interaction: 2, hotList: 6 } as const;
const GAP = 10;

async function reportOutcome(request: Promise<ApiResponse>) {
  const res = await request;
  if (res.isOk) toastOutcome(true);
  else toastMessage(res, ACTION_FAILED);
}

function actionsFor(user: UserInfo, onBanned: () => unknown): Action[] {
  const { userId = '' } = user;
  const ban = async () => {
    toastOutcome((await setCloseUserAPI(userId, BANNED_OUTRIGHT)).isOk);
    onBanned();
  };
  const restrict = (type: number) => () => reportOutcome(setUserGrayTypeAPI(userId, type));
  return [
    { text: '一键封号', question: '确认一键封号？', run: ban },
    user.insteadOfSend === 1 && {
      text: '代发动态',
      run: () => navigation.push('ReplacePublishFeed', { userInfo: JSON.stringify(user) }),
    },
    { text: '加入热门黑名单', question: '确认加入热门黑名单？', run: restrict(GrayType.hotList) },
    { text: '加入互动灰名单', question: '确认加入互动灰名单？', run: restrict(GrayType.interaction) },
    isTattoo(user) &&
      user.inTProgram === 0 && {
        text: '加入千人计划',
        run: () => reportOutcome(postThousandProgramJoin(userId)),
      },
  ].filter((action) => action !== false);
}

/** What administrators can do to an account. */
export function StaffPanel({ user, onBanned, ref }: Props) {
  const [showManager, setShowManager] = useState(false);
  const [asked, setAsked] = useState<Action>();
  useImperativeHandle(ref, () => ({ show: () => setShowManager(true) }));

  function choose(action: Action) {
    setShowManager(false);
    if (action.question) setAsked(action);
    else action.run();
  }

  function confirm() {
    setAsked(undefined);
    asked?.run();
  }

  const hide = () => setShowManager(false);

  return (
    <>
      <BottomSheet visible={showManager} onBackKey={hide}>
        <View style={styles.panel}>
          <Text style={styles.title}>你想进行什么操作</Text>
          <Grid style={styles.actions}>
            {actionsFor(user, onBanned).map((action) => (
              <TextButton
                key={action.text}
                text={action.text}
                style={styles.action}
                onPress={() => choose(action)}
              />
            ))}
          </Grid>
          <PillButton text="取消操作" height={44} color={colors.ink} onPress={hide} />
        </View>
      </BottomSheet>
      <ConfirmDialog
        visible={!!asked}
        title={asked?.question}
        onCancel={() => setAsked(undefined)}
        onConfirm={confirm}
      />
    </>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 18, padding: pageMargin2, paddingTop: 20 },
  title: { fontSize: 16, fontWeight: 'bold', color: colors.ink, textAlign: 'center' },
  actions: { gap: GAP },
  action: {
    width: Math.floor((windowWidth - 2 * pageMargin2 - GAP) / 2),
    height: 44,
    borderRadius: 8,
    fontSize: 14,
    color: colors.text,
    backgroundColor: colors.ground,
  },
});
