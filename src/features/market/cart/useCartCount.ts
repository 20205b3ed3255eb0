import { useEffect, useReducer, useState } from 'react';
import { useBusEvent } from '@/components/hooks';
import type { CartApi } from './api';

/** The number on a cart's badge. It asks its own shop, as the events tell of either. */
export function useCartCount(cartApi: CartApi) {
  const [count, setCount] = useState(0);
  const [changes, load] = useReducer((held: number) => held + 1, 0);
  useBusEvent('cartCount', load);
  useBusEvent('orderChanged', load);

  useEffect(() => {
    let isCurrent = true;
    void cartApi.getCartCountAPI().then((res) => {
      if (res.isOk && isCurrent) setCount(res.data.data?.count ?? 0);
    });
    return () => void (isCurrent = false);
  }, [cartApi, changes]);
  return count;
}
