import { parseInsuranceCompanyInfo } from './parseInsuranceCompanyInfo';

const whole = { phoneNumber: 21000000, email: 'help@insurer.example', url: 'https://insurer.example' };

test.each([
  [` ${JSON.stringify(whole)}\n`, whole],
  ['{"phoneNumber":"+47 21 00 00 00","email":7}', { phoneNumber: '+47 21 00 00 00' }],
  ['null', undefined],
  ['https://insurer.example', undefined],
  ['', undefined],
])('%j is read as %j', (setting, info) => {
  expect(parseInsuranceCompanyInfo(setting)).toEqual(info);
});
