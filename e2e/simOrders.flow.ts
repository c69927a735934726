import assert from 'node:assert/strict';
import { flow } from './flow';

flow(
  'SIM order: an extra card is ordered once, after a step-up',
  async ({ acceptTerms, button, confirmWithBankId, logIn, openScreen, press, see, watchChanges }) => {
    await logIn();
    const orders = watchChanges('/mobile-order/v2/order');
    await openScreen('SimCardOfferScreen', { msisdn: '4742130755' });
    await press('Datakort');
    await press('SIM-kort');
    await see('Månestien 12 B, 9993 Solvåg');
    assert.ok(await button('Bekreft').isDisabled());
    await acceptTerms();
    await press('Bekreft', 2);
    await see('Bekreft din identitet');
    assert.deepEqual(orders, []);
    await confirmWithBankId();
    await see('Bestilling fullført');
    assert.equal(orders.length, 1);
    await press('Fortsett');
    await openScreen('SimCardOverviewScreen', { msisdn: '4742130755', simMsisdn: '4742130759', iccId: '' });
    await see('89479900000042130759');
  },
);

flow(
  'SIM order: a card is replaced by an eSIM, which is installed',
  async ({ acceptTerms, fail, logIn, openScreen, phone, press, see, watchChanges }) => {
    await logIn('Sander Lyngmoen');
    const orders = watchChanges('/simcards');
    await openScreen('SimCardOverviewScreen', { msisdn: '4743221060', simMsisdn: '4743221060', iccId: '' });
    const order = async () => {
      await press('Bytt SIM-kort');
      await press('eSIM');
      await acceptTerms();
      await press('Bekreft', 2);
    };
    await fail({ orderReplacementSimCard: { status: 503, once: true } });
    await order();
    await press('Fortsett');
    await order();
    await see('Nytt SIM-kort er bestilt');
    assert.equal(orders.length, 2);
    await press('Fortsett');

    await phone.set({ esim: { outcome: 'failed' } });
    await openScreen('QRCodeActivationScreen', { msisdn: '4743221060', iccId: '89479901000043221060' });
    await press('Installer eSIM');
    await see('eSIM kan ikke aktiveres på denne enheten');
    await press('OK');
    await phone.set({ esim: { outcome: 'installed' } });
    await press('Installer eSIM');
    await see('Bestilling fullført');
  },
);

flow(
  'SIM order: what is offered can be read again after a failure',
  async ({ fail, logIn, openScreen, press, see }) => {
    await logIn();
    await fail({ mobileproductv2getOffers: { status: 400, once: true } });
    await openScreen('SimCardOfferScreen', { msisdn: '4742130755' });
    await press('Prøv igjen');
    await see('Tvilling-SIM');
    await openScreen('SimCardOfferScreen', { msisdn: '4742130844' });
    await see('Ingen tilgjengelige SIM-kort');
  },
);
