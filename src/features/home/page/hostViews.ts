/*
 * Wraps views drawn by the host as React components. Each takes the same serialized record and
 * picks its own part from it.
 */
import { hostView, type HostViewProps } from '@/app/host/views';

export interface HomeViewProps extends HostViewProps {
  /** The whole home record, as JSON text. */
  data: string;
}

export const RCTHomeBannerView = hostView<HomeViewProps>('RCTHomeBannerView');
export const RCTHomeFanShowView = hostView<HomeViewProps>('RCTHomeFanShowView');
export const RCTHomeSpecialTattooView = hostView<HomeViewProps>('RCTHomeSpecialTattooView');
/** iOS only. */
export const RCTNoticesView = hostView<HomeViewProps>('RCTNoticesView');
