/*
 * Holds the guide's pages for gender, nickname, WeChat number and avatar. Each starts from the
 * stored answer, edits a local copy and passes it to nextAction once it is valid. Nickname and
 * WeChat number share one text page and differ in wording, length limit and picture.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { pickCroppedPicture } from '@/app/host/pickedPaths';
import { NamePicture } from '@/assets/guide/NamePicture';
import type { InputProps } from '@/components/widgets/Input';
import { Note } from '../../components/texts';
import { UNCHOSEN } from '../../profile/answers';
import { GenderPair } from '../../profile/choices';
import { AvatarField, LineInput } from '../../profile/fields';
import { guideStore } from '../guideStore';
import { GuidePage, type PageProps } from './GuidePage';

const SHORTEST_NAME = 2;
/**
 * Feeds both the placeholder and the field's limit, so the text and the rule cannot drift apart.
 */
const LONGEST = { nicheng: 7, weixin: 20 };

export function GuideGender({ type, nextAction }: PageProps<'xingbie'>) {
  // Compared with UNCHOSEN further down and not tested for truth, because 0 is a given answer too.
  const [gender, setGender] = useState(guideStore.data.xingbie);
  return (
    <GuidePage
      title="请选择你的性别"
      isValid={gender !== UNCHOSEN}
      onNext={() => nextAction({ type, data: gender })}
    >
      <GenderPair labels={['我是男生', '我是女生']} value={gender} onChange={setGender} />
    </GuidePage>
  );
}

interface NamePageProps extends PageProps<'nicheng' | 'weixin'> {
  title: string;
  hint?: string;
  input: InputProps;
}

/**
 * Spaces count towards the two characters, but a name made of nothing else is refused: two spaces
 * fail, "ab" passes. The name is passed on as typed, without trimming.
 */
function NamePage({ type, nextAction, title, hint, input }: NamePageProps) {
  const [name, setName] = useState(guideStore.data[type]);
  return (
    <GuidePage
      title={title}
      isValid={name.length >= SHORTEST_NAME && name.trim() !== ''}
      onNext={() => nextAction({ type, data: name })}
    >
      <LineInput
        {...input}
        placeholder={`最多不超过${LONGEST[type]}个字`}
        maxLength={LONGEST[type]}
        value={name}
        style={styles.name}
        onChangeText={setName}
      />
      {hint ? <Note style={styles.hint}>{hint}</Note> : null}
      <NamePicture kind={type === 'nicheng' ? 'card' : 'chat'} style={styles.picture} />
    </GuidePage>
  );
}

/**
 * Takes the props for both types because NamePage calls nextAction with either. A callback that
 * accepted nicheng alone would not type-check there.
 */
export function GuideNickname(props: PageProps<'nicheng' | 'weixin'>) {
  return (
    <NamePage
      {...props}
      title="请填写您的昵称"
      input={{ accessibilityLabel: '昵称', returnKeyType: 'done' }}
    />
  );
}

export function GuideWechat(props: PageProps<'nicheng' | 'weixin'>) {
  return (
    <NamePage
      {...props}
      title="请填写您的微信号"
      hint="让纹身爱好者联系到你，方便接单"
      input={{ accessibilityLabel: '微信号', blurOnSubmit: false }}
    />
  );
}

export function GuideAvatar({ type, nextAction }: PageProps<'touxiang'>) {
  // An empty string means that no avatar has been given; otherwise this is an object with a uri.
  const [avatar, setAvatar] = useState(guideStore.data.touxiang);

  async function pick() {
    const uri = await pickCroppedPicture();
    // Without a path from the picker, the avatar shown before stays. The picked path only goes
    // into local state here.
    if (uri) setAvatar({ uri });
  }

  return (
    <GuidePage
      title="上传您的交友头像"
      isValid={avatar !== ''}
      onNext={() => nextAction({ type, data: avatar })}
    >
      <AvatarField avatar={avatar} onPress={pick} />
    </GuidePage>
  );
}

const styles = StyleSheet.create({
  name: { textAlign: 'center' },
  hint: { marginTop: 14 },
  picture: { alignSelf: 'center', marginTop: 56 },
});
