import type { LirvoUserStatus, MessageWrapper } from '@/api-client/services/message-center-user-proxy/types';
import { on } from '../api/on';
import { notFound } from '../api/refuse';
import { quizzes } from '../catalogue/quizzes';
import { securityMessages } from '../catalogue/securityMessages';
import { inMonths } from '../people/build/dates';
import { local } from '../people/build/text';
import type { PersonData } from '../people/PersonData';
import { findLine } from './findLine';

const idOf = (index: number) => `message-${securityMessages.length - index}`;

/** Subscriptions of companies get them all; the newest ones come with the newest quizzes. */
function messagesOf(customer: PersonData, phoneNumber: string): MessageWrapper[] {
  const { isCorporate, msisdn } = findLine(customer, phoneNumber).subscription;
  if (!isCorporate) return [];
  return securityMessages.map(({ title, body }, index) => ({
    simpleMessageWrapperId: `wrapper-${msisdn}-${idOf(index)}`,
    ...(quizzes.at(-1 - index) && { externalReferenceId: quizzes.at(-1 - index)?.quizId }),
    simpleMessage: {
      messageIdentifier: `${msisdn}-${idOf(index)}`,
      messageName: title,
      body,
      image: local(`/images/messages/${idOf(index)}.png`),
      createdTime: inMonths(-index),
    },
  }));
}

function statusOf(customer: PersonData, phoneNumber: string): LirvoUserStatus {
  const { msisdn } = findLine(customer, phoneNumber).subscription;
  return {
    notificationSubscriptions: [{ type: 'MMS', isOn: customer.messagedNumbers.includes(msisdn) }],
    totalMessages: messagesOf(customer, phoneNumber).length,
  };
}

on('getUserStatus', ({ customer, params }) => statusOf(customer, params.phoneNumber));

on('enableDisableUser', ({ customer, params, body }) => {
  const { msisdn } = findLine(customer, params.phoneNumber).subscription;
  const isOn = body.notificationSubscriptions.find(({ type }) => type === 'MMS')?.isOn;
  const others = customer.messagedNumbers.filter((number) => number !== msisdn);
  if (isOn !== undefined) customer.messagedNumbers = isOn ? [...others, msisdn] : others;
  return statusOf(customer, msisdn);
});

/** All count as read: they came as messages on the phone. */
on('getMessages_2', ({ customer, query }) => {
  if (query.read === 'false') return [];
  const [page, size] = [Number(query.page), Number(query.sizePerPage)];
  return messagesOf(customer, query.msisdn).slice(page * size, (page + 1) * size);
});

on('getSingleMessages_1', ({ customer, params }) => {
  const message = customer.lines
    .flatMap(({ subscription }) => messagesOf(customer, subscription.msisdn))
    .find(({ simpleMessage }) => simpleMessage.messageIdentifier === params.messageId);
  if (!message) throw notFound('The message');
  return message;
});
