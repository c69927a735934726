/** A card as the list of devices has it, and as its subscription has it. */
export type { HandsetSimCard as DeviceSimCard } from '@/api-client/services/handsets/types';
export type { SubscriptionSimCard } from '@/api-client/services/mobile-subscription/types';
