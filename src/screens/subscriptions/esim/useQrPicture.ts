import {
  getGetQRCodeForActivationByIccIdQueryKey,
  getGetQRCodeForActivationQueryKey,
  getQRCodeForActivation,
  getQRCodeForActivationByIccId,
} from '@/api-client';
import { useRead } from '@/api-client/scheme/useRead';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { readAsDataUri } from '@/screens/shared/readAsDataUri';

const asFile = { responseType: 'blob' } as const;

interface Esim {
  msisdn: string;
  iccId: string;
  /** Which of two services draws the code. */
  isFromEsimService: boolean;
}

/**
 * The activation code of an eSIM, as a data URI. Anybody with the code can take the eSIM, so it isn't cached
 * after the screen closes.
 */
export function useQrPicture({ msisdn, iccId, isFromEsimService }: Esim) {
  const endUserId = getPrefixForMsisdn(msisdn);
  const [key, fetchPicture] = isFromEsimService
    ? [getGetQRCodeForActivationQueryKey(endUserId), () => getQRCodeForActivation(endUserId, asFile)]
    : [
        getGetQRCodeForActivationByIccIdQueryKey(endUserId, iccId),
        () => getQRCodeForActivationByIccId(endUserId, iccId, asFile),
      ];
  return useRead({
    queryKey: [...key, 'picture'],
    queryFn: async () => readAsDataUri(await fetchPicture()),
    gcTime: 0,
  });
}
