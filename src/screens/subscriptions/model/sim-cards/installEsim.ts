import { nativeUtilModule } from '@/platform/nativeUtil';

const installed = 2;

/** Puts the profile of an activation code on this phone. */
export async function installEsim(activationCode: string): Promise<void> {
  const answer = await nativeUtilModule.installEsim(activationCode);
  if (answer !== installed) throw new Error(`The phone answered ${answer} to an eSIM`);
}
