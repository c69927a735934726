import type { Monitoring } from '../../services/leakMonitoring';
import { makeAsset, makeBreach } from '../build/monitoring';

const [main, old] = ['ingrid@myrvangseter.example', 'ingrid64@gammelpost.example'];

export const makeMonitoring = (): Monitoring => ({
  assets: [makeAsset(main), makeAsset(old), makeAsset('hytta@myrvangseter.example', false)],
  breaches: [
    makeBreach(main, 'strikkeboden.example', {
      lost: [
        { type: 'PasswordComponent', text: '3' },
        { type: 'PhoneNumber', text: '42650340' },
        { type: 'Address', text: 'Tjernbrinken 5, 9994 Vestlia' },
      ],
    }),
    makeBreach(old, 'reisetorget.example', {
      lost: [
        { type: 'FullName', text: 'Ingrid Myrvangseter' },
        { type: 'BirthDate', text: '1961-05-17' },
        { type: 'PaymentCardNumberPartial', text: '**** **** **** 0042' },
        { type: 'PaymentCardExpiry', text: '04/31' },
      ],
    }),
    // Nobody knows what this site lost.
    { ...makeBreach(old, 'turbilder.example'), lost: [] },
    // Nobody knows where this list came from.
    {
      ...makeBreach(old, 'combolist-0042', { isRead: true, lost: [{ type: 'Username', text: 'ingrid64' }] }),
      siteName: undefined,
    },
    makeBreach(old, 'bokringen.example', {
      isRead: true,
      lost: [
        { type: 'ClearTextPassword', text: 'ga********' },
        { type: 'BirthDateYear', text: '1961' },
      ],
    }),
  ],
});
