import { on } from '../api/on';
import { notFound } from '../api/refuse';
import type { PersonData } from '../people/PersonData';

function setSetting({ settings }: PersonData, key: string, value: string) {
  const setting = { key, value, updated: new Date() };
  const index = settings.findIndex((other) => other.key === key);
  settings.splice(index < 0 ? settings.length : index, 1, setting);
}

on('getSettingsForLoggedInUser', ({ customer }) => customer.settings);

on('getSettingForLoggedInUser', ({ customer, params }) => {
  const setting = customer.settings.find(({ key }) => key === params.key);
  if (!setting) throw notFound(`The setting ${params.key}`);
  return setting;
});

on('updateSettingForLoggedInUser', ({ customer, params, body }) =>
  setSetting(customer, params.key, body.value),
);
on('createSettingForLoggedInUser', ({ customer, params, body }) =>
  setSetting(customer, params.key, body.value),
);

on('deleteSettingForLoggedInUser', ({ customer, params }) => {
  customer.settings = customer.settings.filter(({ key }) => key !== params.key);
});
