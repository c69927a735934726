import { nativeUtilModule } from '@/platform/nativeUtil';

export const ESIM_INSTALLED = 2;

/** Puts the profile of an activation code on this phone. Any answer but `ESIM_INSTALLED` is a failure. */
export const installEsim = (activationCode: string): Promise<number> =>
  nativeUtilModule.installEsim(activationCode);
