import { on } from '../api/on';
import { notFound } from '../api/refuse';
import { articles } from '../catalogue/articles';
import { numberOf } from './findLine';

/** Storage for pictures. */
on('getUserInfo', ({ customer }) => customer.cloudStorage);

/** Equipment from the employer. */
on('Info', ({ customer, query }) => {
  const number = numberOf(query.phonenumber ?? '');
  const info = customer.workEquipment.find(({ phoneNumber }) => phoneNumber === number);
  if (!info) throw notFound('The equipment programme');
  return info;
});

on('getPaginatedAndFilteredContent', ({ query }) =>
  query.id ? articles.filter(({ id }) => id === query.id) : articles,
);
