import { useEffect, useState } from 'react';
import { nativeUtilModule } from '@/platform/nativeUtil';

/** True when the phone doesn't tell whether it supports eSIM. */
export function useSupportsEsim(): 'loading' | boolean {
  const [supportsEsim, setSupportsEsim] = useState<'loading' | boolean>('loading');
  useEffect(() => {
    nativeUtilModule.getSupportsEsim().then(setSupportsEsim, (error: unknown) => {
      console.warn('esim err: ', error);
      setSupportsEsim(true);
    });
  }, []);
  return supportsEsim;
}
