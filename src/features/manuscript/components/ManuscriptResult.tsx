import type { ComponentProps } from 'react';
import { navigation } from '@/app/navigation/navigation';
import type { Manuscript } from '@/app/records/manuscript';
import { Touchable } from '@/components/uiKit';
import { ManuscriptPicture } from './ManuscriptPicture';

type Props = ComponentProps<typeof ManuscriptPicture> & { manuscript: Manuscript };

/** A manuscript's cover that opens it. */
export function ManuscriptResult(props: Props) {
  const open = () => navigation.push('MSDetail', { _id: props.manuscript._id });
  return (
    <Touchable accessibilityLabel="查看手稿" onPress={open}>
      <ManuscriptPicture {...props} />
    </Touchable>
  );
}
