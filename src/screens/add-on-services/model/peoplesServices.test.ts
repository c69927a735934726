/** @jest-environment node */
import { findPerson } from '../../../../local/operator/people';
import { operatorForTests } from '../../../../local/operator/testOperator';
import { createProducts } from './createProducts';

const operator = operatorForTests();

/** One family of products for each person: what they have, then what they can order. */
test.each([
  ['nora', '42130755', 'Tavrel', ['Tavrel+'], []],
  ['nora', '42130811', 'Extra data', ['5 GB extra'], ['1 GB extra', '5 GB extra', '10 GB extra']],
  ['sander', '43221060', 'Birthday gift', [], ['10 GB as a gift']],
  ['amina', '44180230', 'Private data', ['Private data 10 GB'], ['Private data 20 GB']],
  ['amina', '44180230', 'Safety at work', ['RadirOduz'], ['Lirvo']],
  ['arne', '49070118', 'Tavrel', ['Tavrel'], []],
  ['ingrid', '42650340', 'Safety', ['Network protection', 'Ysmer', 'Kaltor'], ['Quelta']],
  ['tuva', '42650351', 'Safety', ['Network protection', 'Ysmer'], ['Quelta', 'Kaltor']],
])('%s, %s, %s: has %j and can get %j', async (id, msisdn, name, owned, offered) => {
  const person = findPerson(id);
  if (!person) throw new Error(`there is no ${id}`);
  const { call } = await operator.logIn(person);
  const { data: products } = await call('getAllProducts', { params: { endUserId: `tel:${msisdn}` } });
  const services = createProducts(products, msisdn, (families) =>
    families.filter((family) => family.name === name).flatMap(({ data }) => data),
  );
  const names = (isInventory: boolean) =>
    services.filter((service) => service.isInventory === isInventory).map((service) => service.name);
  expect([names(true), names(false)]).toEqual([owned, offered]);
});
