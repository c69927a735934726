import { on } from '../api/on';
import { notFound } from '../api/refuse';
import type { Sim } from '../people/build/sim';
import type { PersonData } from '../people/PersonData';
import { paintQrCode } from './drawQrCode';
import { activationCode } from './simCards';

on('getPendingOrders_1', ({ customer }) => customer.mobileOrders);

/** An eSIM can be installed before its number has moved here. */
function findEsim({ lines, mobileOrders }: PersonData, iccId: string): { iccId: string } {
  const ordered = mobileOrders.flatMap(({ simCards = [] }) => simCards);
  const isAsked = (sim: Partial<Sim>) => sim.iccId === iccId;
  if (!lines.flatMap(({ sims }) => sims).some((sim) => sim.esim && isAsked(sim)) && !ordered.some(isAsked))
    throw notFound('The eSIM');
  return { iccId };
}

on('getESimActivationInfo_1', async ({ customer, params }) => {
  const code = activationCode(findEsim(customer, params.iccId));
  return { activationCode: code, qrCodeBytes: (await paintQrCode(code)).toString('base64') };
});

/** An eSIM has only the first one. */
on('dozeZizuvarGetPukCodesForSubscription', ({ customer, params }) => {
  const line = customer.lines.find(
    ({ subscription }) => String(subscription.subscriptionId) === params.subscriptionId,
  );
  const sim = line?.sims.find(({ iccId }) => iccId === params.iccId);
  if (!sim) throw notFound('The SIM card');
  const digits = (factor: number) =>
    String((Number(sim.msisdn.slice(-7)) * factor) % 100_000_000).padStart(8, '0');
  return { puk1: digits(7919), ...(!sim.esim && { puk2: digits(104_729) }) };
});
