/*
 * Draws the basic and the professional rows of a settings page from one user record. A press on an
 * editable row hands that record and a wizard step to goEditByStep. Basic rows do so directly,
 * while professional rows first pass through the guard that the caller supplies. Nothing here
 * keeps state or saves a change, so a new value shows once the caller renders with a new record.
 */
import type { TattooQuotation } from '@/app/api/profile';
import { navigation } from '@/app/navigation/navigation';
import { goEditByStep } from '@/app/navigation/openProfileStep';
import { Gender, type UserInfo } from '@/app/records/user';
import { regionName } from '@/app/regions';
import { isFan, isTattoo } from '@/app/roles';
import { toastError } from '@/app/toast';
import { SettingGroup, SettingRow } from '@/components/forms/SettingRow';
import { Avatar } from '@/components/uiKit';
import { Step } from '@/features/login/wizard/steps';

/** A row's value, or the highlighted text that stands in for a missing one. */
const valueOr = (value: string | undefined, missing: string) => ({
  value: value || missing,
  highlighted: !value,
});

export function BasicSection({
  user,
  onBackgroundPress,
}: {
  user: UserInfo;
  onBackgroundPress: () => unknown;
}) {
  const edit = (step: number) => () => goEditByStep(user, step);
  // The presence of the key decides, not its value, so a gender stored as 0 still counts as chosen
  // and can no longer be changed from this row.
  const hasGender = 'gender' in user;
  // Any value but Gender.male gives 女, even a missing one, so the row must show this text behind
  // hasGender.
  const gender = user.gender === Gender.male ? '男' : '女';
  const genderSettingAction = () =>
    hasGender ? toastError('性别不能随意更改') : navigation.push('GenderSetting');
  // The trim removes the space left over when one of the two names is empty.
  const city = `${regionName(user.province)} ${regionName(user.city)}`.trim();

  return (
    <SettingGroup title="基础信息">
      <SettingRow
        title="头像"
        description={isTattoo(user) ? '使用真实头像，更易获得订单' : '使用真实头像，更易交到新朋友哦'}
        onPress={edit(Step.avatar)}
      >
        <Avatar source={user.avatar} diameter={50} />
      </SettingRow>
      <SettingRow title="昵称" value={user.nickname} onPress={edit(Step.nickname)} />
      {isTattoo(user) && <SettingRow title="微信号" value={user.wxNum} onPress={edit(Step.wxNum)} />}
      <SettingRow title="选择性别" value={hasGender ? gender : undefined} onPress={genderSettingAction} />
      <SettingRow title="所在城市" value={city} onPress={edit(Step.city)} />
      <SettingRow title="个人简介" value={user.faith} onPress={edit(Step.faith)} />
      <SettingRow title="更换主页背景图" value="尺寸(375x445)" onPress={onBackgroundPress} />
      {isFan(user) && (
        <SettingRow
          title="是否有纹身"
          value={user.haveTattoo === 1 ? '有' : '没有'}
          onPress={edit(Step.haveTattoo)}
        />
      )}
    </SettingGroup>
  );
}

interface ProfessionProps {
  user: UserInfo;
  priceSheet?: TattooQuotation;
  /** Runs `open` for a tattooist who passes the approval gate. */
  guard: (open: () => unknown) => unknown;
}

export function ProfessionSection({ user, priceSheet, guard }: ProfessionProps) {
  const { exam, employmentYear, tattooStyle, tattooElement } = user;
  // The guard is asked on press, not on render, so the rows still show their values to a user who
  // may not edit them.
  const edit = (step: number) => () => guard(() => goEditByStep(user, step));
  // Labels come joined by #, so "a#b" shows as "a b". A missing or empty string shows 未完善,
  // highlighted.
  const words = (labels?: string) => valueOr(labels?.replaceAll('#', ' '), '未完善');
  const showExam = () =>
    navigation.push('User', { userId: String(user.userId ?? ''), isMine: '1', showExam: true });
  // The sheet travels as JSON text because the AddRates route takes a string. Without a sheet the
  // route gets no params.
  const goAddRates = () =>
    navigation.push('AddRates', priceSheet ? { tattooQuotation: JSON.stringify(priceSheet) } : undefined);

  // An exam of 1 shows 合格 plainly, 0 shows 不合格 highlighted, and any other value 未考试 highlighted. A
  // year count of 3 reads 3年, while 0 or none reads 待更新.
  return (
    <SettingGroup title="职业信息">
      <SettingRow
        title="纹身卫生知识考试"
        {...valueOr(exam === 1 ? '合格' : undefined, exam === 0 ? '不合格' : '未考试')}
        onPress={() => guard(showExam)}
      />
      <SettingRow
        title="从业时间"
        {...valueOr(employmentYear ? `${employmentYear}年` : undefined, '待更新')}
        onPress={edit(Step.year)}
      />
      <SettingRow title="擅长风格" {...words(tattooStyle)} onPress={edit(Step.styles)} />
      <SettingRow title="擅长元素" {...words(tattooElement)} onPress={edit(Step.elements)} />
      <SettingRow
        title="收费标准（必填）"
        highlighted
        value={priceSheet ? undefined : '未完善'}
        onPress={() => guard(goAddRates)}
      />
    </SettingGroup>
  );
}
