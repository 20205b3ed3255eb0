import { useImperativeHandle, useState, type Ref } from 'react';
import { postProductGalleryCopyAPI } from '@/app/api/products';
import { navigation } from '@/app/navigation/navigation';
import type { Product } from '@/app/records/product';
import { toast, toastMessage } from '@/app/toast';
import { DropDownMenu } from '@/components/menus/DropDownMenu';
import { NavBar } from '@/components/uiKit';
import { previewOf } from '@/features/feed/actions/report';

/** What a reference to the menu holds. */
export interface ProductAdminMenu {
  toggle(): void;
}

interface Props {
  id: string;
  feed: Product;
  ref?: Ref<ProductAdminMenu>;
}

const REMOVE_WORK = 2;

/** What staff can do with a work. */
export function ProductAdminMenu({ id, feed, ref }: Props) {
  const [visible, setVisible] = useState(false);
  const hide = () => setVisible(false);
  useImperativeHandle(ref, () => ({ toggle: () => setVisible((shown) => !shown) }));

  function remove() {
    hide();
    navigation.push('Delete', { removeType: REMOVE_WORK, id, ...previewOf(feed) });
  }

  async function copyToGallery() {
    hide();
    const res = await postProductGalleryCopyAPI({ _id: id });
    if (res.isOk) toast('推荐到图库成功！');
    else toastMessage(res);
  }

  if (!visible) return null;
  return (
    <DropDownMenu
      entries={[
        { title: '删除', onPress: remove },
        { title: '推荐到图库', onPress: copyToGallery },
      ]}
      style={{ top: NavBar.totalHeight }}
      onDismiss={hide}
    />
  );
}
