import type { PendingOrder } from '@/api-client/services/mobile-self-service/types';
import type { PreferenceSetter } from '@/core/preferences/usePreference';
import type { ContentItem } from '@/framework/content/types';
import type { ExpiryTimes } from '../dismissals';
import type { PortingSimParams } from '../types';

/** The welcome of a number that is moving here, with the way to its SIM card. */
export const makePortingWelcomeCard = (
  _pendingOrders: PendingOrder[],
  _msisdnInView: string | undefined,
  _openPortingStatus: (params: PortingSimParams) => void,
  _expiryTimes: ExpiryTimes,
  _setExpiryTimes: PreferenceSetter<'cardExpiryTimes'>,
  _isLoading: boolean,
): ContentItem => ({ type: 'none' });
