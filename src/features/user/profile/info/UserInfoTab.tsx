import { StyleSheet, View } from 'react-native';
import { sameId } from '@/app/records/common';
import type { UserInfo } from '@/app/records/user';
import { isStaff, isTattoo } from '@/app/roles';
import { useOwnerInfo } from '@/app/store/useAppState';
import { pageMargin2 } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { placeOf } from '../placeOf';
import { ExamResultView, type CourseProps } from './ExamResultView';
import { InfoSection, infoStyles } from './InfoSection';
import { ShopRow } from './ShopRow';
import { StudyRecordView } from './StudyRecordView';

interface Props extends Pick<CourseProps, 'onPrompt'> {
  data: UserInfo;
  clickShop: () => unknown;
}

function Fact({ title, text }: { title: string; text?: string | number }) {
  return (
    <InfoSection title={title}>
      <Text style={infoStyles.text}>{text}</Text>
    </InfoSection>
  );
}

/** Left out when it has no value. */
function Line({ label, value }: { label: string; value?: string | number }) {
  if (!value) return null;
  return (
    <View style={styles.line}>
      <Text style={infoStyles.text}>{label}</Text>
      <Text numberOfLines={1} style={styles.value}>
        {value}
      </Text>
    </View>
  );
}

/** What a profile says about its user, in the form that suits the kind of account. */
export function UserInfoTab({ data, clickShop, onPrompt }: Props) {
  const viewer = useOwnerInfo();
  const isOwner = sameId(viewer.userId, data.userId);
  const { faith, healthExamination: course } = data;

  const shop = <ShopRow user={data} isOwner={isOwner} clickShop={clickShop} />;
  const hygiene = course && (
    <>
      <ExamResultView course={course} isOwner={isOwner} onPrompt={onPrompt} />
      {isOwner && <StudyRecordView course={course} onPrompt={onPrompt} />}
    </>
  );

  function renderForm() {
    if (data.officialAccount) {
      return (
        <>
          <InfoSection title="官方基地">{shop}</InfoSection>
          <Fact title="账号简介" text={faith || '暂无介绍'} />
          {isOwner && hygiene}
        </>
      );
    }
    if (data.isForeign) return <Fact title={`纹身师 ${data.nickname ?? ''} 简介`} text={faith} />;
    if (!isTattoo(data)) {
      return (
        <>
          <Fact title="性别" text={data.gender === 1 ? '男' : '女'} />
          <Fact title="所在地" text={placeOf(data) || '无'} />
          {!!data.showTattoos && <Fact title="纹身情况" text={data.haveTattoo ? '有纹身' : '没有纹身'} />}
          <Fact title="个人签名" text={faith || 'Ta很懒啥也没写'} />
          {isStaff(viewer) && <Fact title="userId" text={data.userId} />}
        </>
      );
    }
    return (
      <>
        <InfoSection title="店铺信息">{shop}</InfoSection>
        <InfoSection title="个人简介">
          {isStaff(viewer) && <Line label="userId：" value={data.userId} />}
          <Line label="擅长风格：" value={data.tattooStyle?.replaceAll('#', ' ')} />
          <Line label="擅长元素：" value={data.tattooElement?.replaceAll('#', ' ')} />
        </InfoSection>
        <Fact title="个人介绍" text={faith || '暂无介绍'} />
        {hygiene}
      </>
    );
  }

  return <View style={styles.tab}>{renderForm()}</View>;
}

const styles = StyleSheet.create({
  tab: { gap: 24, paddingHorizontal: pageMargin2, paddingVertical: 18 },
  line: { flexDirection: 'row' },
  value: { flex: 1, fontSize: 14, lineHeight: 22 },
});
