/*
 * Lets the user narrow a goods list by category and brand through two drop-down menus. The choice
 * itself belongs to the parent: it comes in as props and goes out through the callbacks, while
 * this component keeps just the open menu and the loaded options. Categories are loaded once and
 * kept; brands depend on the category and are requested at every opening of their menu.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LatestRequest } from '@/app/LatestRequest';
import { DropPanel } from '@/components/dropDowns/DropPanel';
import { FILTER_BAR_HEIGHT, FilterBar } from '@/components/dropDowns/FilterBar';
import { useLifetime } from '@/components/hooks';
import { NavBar } from '@/components/uiKit';
import type { Named } from '../types';
import { getBrandsAPI, getCatesAPI, type Brand, type FilterCategory } from './api';
import { BrandFilterGrid, CateFilterList } from './filterMenus';

interface Props {
  /** The chosen category and brand. */
  cate: Partial<Named>;
  brand?: Partial<Named>;
  onCateSelected: (category: Named) => unknown;
  onBrandSelected: (brand?: Brand) => unknown;
}

type Menu = 'cates' | 'brands';

/** Two buttons right under the header, and the menus that drop from them. It goes among a screen's float views. */
export function CateBrandFilterBar({ cate, brand, onCateSelected, onBrandSelected }: Props) {
  const [menu, setMenu] = useState<Menu>();
  // Undefined means not loaded yet, so a failed load is tried again at the next opening. An empty
  // array counts as loaded.
  const [cates, setCates] = useState<FilterCategory[]>();
  const [brands, setBrands] = useState<Brand[]>([]);
  const lifetime = useLifetime();
  // The initializer function makes one instance for the component's life. A new one at each render
  // would not know of requests begun earlier.
  const [brandRequest] = useState(() => new LatestRequest(lifetime));
  const close = () => setMenu(undefined);

  async function loadCates() {
    const res = await getCatesAPI();
    if (res.isOk && Array.isArray(res.data.data)) setCates(res.data.data);
  }

  async function loadBrands() {
    // Taken before the wait, so that a reply overtaken by a later `begin` is dropped. A failed
    // request leaves the brands already held.
    const isCurrent = brandRequest.begin();
    const res = await getBrandsAPI(cate._id);
    if (res.isOk && isCurrent()) setBrands(Array.isArray(res.data.data) ? res.data.data : []);
  }

  function toggle(pressed: Menu) {
    // A second press on the open menu's button closes it; a press on the other button switches
    // menus directly.
    if (menu === pressed) return close();
    setMenu(pressed);
    if (pressed === 'brands') void loadBrands();
    else if (!cates) void loadCates();
  }

  function chooseCate(category: Named) {
    close();
    // The brands held, and any on their way, are the old category's.
    brandRequest.begin();
    // Emptied at once, so the next opening of the brand menu shows nothing until the new
    // category's brands arrive.
    setBrands([]);
    onCateSelected(category);
  }

  function chooseBrand(chosen?: Brand) {
    close();
    onBrandSelected(chosen);
  }

  // The panel gets its fixed height for brands even while they load, but for categories only when
  // there is a list to fill it.
  return (
    <>
      <View style={styles.bar}>
        <FilterBar
          cells={[
            { label: cate.name || '分类', isSet: menu === 'cates', onPress: () => toggle('cates') },
            { label: brand?.name || '品牌', isSet: menu === 'brands', onPress: () => toggle('brands') },
          ]}
        />
      </View>
      <DropPanel
        visible={!!menu}
        top={NavBar.totalHeight + FILTER_BAR_HEIGHT}
        dim={0.6}
        style={(menu === 'brands' || !!cates) && styles.panel}
        closeAlert={close}
      >
        {menu === 'brands' && <BrandFilterGrid brands={brands} onSelected={chooseBrand} />}
        {menu === 'cates' && cates && (
          <CateFilterList cates={cates} selectCateId={cate._id} onSelected={chooseCate} />
        )}
      </DropPanel>
    </>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: NavBar.totalHeight, left: 0, right: 0 },
  panel: { height: 400 },
});
