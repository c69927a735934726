/**
 * What a change can be about. While one is under way, all pages that name the same thing are busy. A SIM card is named by
 * its own number, not by that of its subscription.
 */
export type ChangedThing =
  // Mobile subscriptions
  | `SIM card of ${string}`
  // Kept apart from its SIM card, which can still be blocked if the phone never tells how the installation ended.
  | `installation of eSIM ${string}`
  | `extra SIM cards of ${string}`
  | `services of ${string}`
  | `plan of ${string}`
  | `user of ${string}`
  | `call circle of ${string}`
  | `voicemail ${'PIN' | 'PIN message' | 'address' | 'language'} of ${string}`
  | `voicemail setting ${string} of ${string}`
  // Orders, insurance and internet
  | 'cart'
  | 'number for a new plan'
  | 'search for a user'
  | `insurance of ${string}`
  | `line ${string}`
  // Invoices and payments
  | `invoice ${string}`
  | 'invoice control notices'
  | `purchase ${string}`
  // Security
  | 'security products'
  | `security messages of ${string}`
  | 'consent to credit monitoring'
  | 'credit alerts'
  | 'leaks'
  | 'monitored addresses'
  | `monitoring of ${string}`
  | `quiz attempt ${string}`
  | 'VPN devices'
  | 'VPN setup'
  // Settings
  | `customer's ${'email' | 'sms'}`
  | `newsletter by ${'email' | 'sms'}`
  | `verification of ${string}`
  | `code to ${string}`
  | 'test';
