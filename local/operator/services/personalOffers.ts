import { on } from '../api/on';
import { findPlan } from '../catalogue/plans';

interface OfferText {
  title: string;
  body: string;
  action: string;
}
const texts: Record<'NO' | 'EN', { title: string; none: string; some: string; offer: OfferText }> = {
  NO: {
    title: 'Hei, {firstname}',
    none: 'Vi har ingen tilbud til deg akkurat nå.',
    some: 'Dette har vi plukket ut til deg.',
    offer: { title: 'Mer data', body: 'Dere bruker opp dataene før måneden er over.', action: 'Bytt til' },
  },
  EN: {
    title: 'Hi, {firstname}',
    none: 'We have no offers for you right now.',
    some: 'This is what we have picked for you.',
    offer: {
      title: 'More data',
      body: 'You use up your data before the month is over.',
      action: 'Change to',
    },
  },
};
/** Customers with the first plan are offered the second, which has more data. */
const [from, to] = [55102, 55103];

/** The answer is a JSON text in a field, so its texts are in the right language from the start. */
on('askSalesSupport', ({ customer, language }) => {
  const { title, none, some, offer } = texts[language];
  const { name } = findPlan(to).plan;
  const offers = customer.lines
    .filter(({ subscription }) => subscription.subscriptionProductId === from)
    .map(({ subscription: { msisdn } }) => ({
      // Without the country code, unlike the other numbers.
      subject: Number(msisdn.slice(2)),
      dialogues: [
        {
          id: `more-data-${msisdn}`,
          title: offer.title,
          body: offer.body,
          CTAText: `${offer.action} ${name}`,
          CTALink: `dozezizuvar://upsale?subject=${msisdn}&poid=${to}`,
        },
      ],
    }));
  const value = JSON.stringify({ title, body: offers.length ? some : none, offers });
  return { outputs: [{ name: 'response_json', value }] };
});
