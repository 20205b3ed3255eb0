/*
 * Draws a navigation bar with a back button, a search field and a search button. The typed word is
 * held here, and the keyboard's submit key and the button share one handler that passes it to
 * `onSearch`.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { toastError } from '@/app/toast';
import { BackButton, BarButton } from '@/components/bars/BarButton';
import { SearchField } from '@/components/bars/SearchField';
import { colors, commonStyles } from '@/components/styles';
import { NavBarWithoutBottomLine } from '@/components/uiKit';

type Props = { onSearch: (word: string) => unknown };

export function GallerySearchHeader({ onSearch }: Props) {
  const [word, setWord] = useState('');
  // The word goes out untrimmed, so a single space counts as a word.
  const submit = () => (word ? onSearch(word) : toastError('请输入内容'));
  return (
    <NavBarWithoutBottomLine>
      <View style={[commonStyles.fill, commonStyles.row]}>
        <BackButton />
        <SearchField
          placeholder="搜索你感兴趣的纹身"
          iconColor={colors.muted}
          value={word}
          onChangeText={setWord}
          onSubmitEditing={submit}
        />
        <BarButton label="搜索" onPress={submit} />
      </View>
    </NavBarWithoutBottomLine>
  );
}
