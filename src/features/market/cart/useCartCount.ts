import { useEffect, useState } from 'react';
import { useBusEvent } from '@/components/hooks';
import type { CartApi } from './api';

/** The number on a cart's badge: the server's at first, then whatever `cartCount` last said. */
export function useCartCount(cartApi: CartApi) {
  const [count, setCount] = useState<number>();
  useBusEvent('cartCount', setCount);
  useEffect(() => {
    void cartApi
      .getCartCountAPI()
      .then((res) => res.isOk && setCount((newer) => newer ?? res.data.data?.count));
  }, [cartApi]);
  return count ?? 0;
}
