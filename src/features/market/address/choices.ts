import { LatestRequest } from '@/app/LatestRequest';
import { Lifetime } from '@/app/Lifetime';

/** The user's choices of an address for an order. A slow one must not undo a later one. */
export const addressChoices = new LatestRequest(new Lifetime());
