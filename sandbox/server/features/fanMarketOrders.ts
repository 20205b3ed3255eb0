/*
 * Serves the sticker shop's orders by passing its paths to serveOrders.
 */
import { stickerPaths } from '@/features/fanMarket/orders/stickerPaths';
import type { Backend } from '../Endpoints';
import { serveOrders } from '../mallOrders/serveOrders';

export const fanMarketOrders = (backend: Backend) => serveOrders(backend, 'sticker', stickerPaths);
