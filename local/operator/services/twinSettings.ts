import { later } from '../api/later';
import { on } from '../api/on';
import { findLine } from './findLine';

const finishBlock = later('finishTwinBlock', (customer, number: string) => {
  const { voiceConfig } = findLine(customer, number).twin;
  if (voiceConfig?.incomingVoiceIsBlocked === 'ADDING') voiceConfig.incomingVoiceIsBlocked = 'SUBSCRIBED';
  if (voiceConfig?.incomingVoiceIsBlocked === 'REMOVING') voiceConfig.incomingVoiceIsBlocked = 'UNSUBSCRIBED';
});

on('getConfigForTwinNumber', ({ customer, params }) => findLine(customer, params.endUserId).twin);

on('updateTwinConfig', ({ customer, params, body }) => {
  const line = findLine(customer, params.endUserId);
  const before = line.twin.voiceConfig?.incomingVoiceIsBlocked;
  line.twin = structuredClone(body);
  const wanted = body.voiceConfig.incomingVoiceIsBlocked;
  // The network takes a moment to change who rings.
  if (wanted !== before && line.twin.voiceConfig) {
    line.twin.voiceConfig.incomingVoiceIsBlocked = wanted === 'SUBSCRIBED' ? 'ADDING' : 'REMOVING';
    finishBlock(3, customer, line.subscription.msisdn);
  }
});
