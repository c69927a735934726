/*
 * Draws a phone with a receiver on a round patch, and a padlock that has a place of its own.
 */
import { block, centred } from '../draw/block';
import { disc, moved } from '../draw/outlines';
import { palette } from '../draw/palette';
import { receiver } from '../masters/handset';
import { padlock } from '../masters/padlock';
import { phone } from '../masters/phone';

const { deep, white } = palette;

export const BlokkerAnropIcon = () => {
  // Phone, patch and receiver share this placement and move together. The patch sits at x 48, half
  // the phone's width of 96.
  const at = centred(96, 144, 12, 104, 134);
  return [
    phone(at, { width: 96 }),
    at.front(disc(48, 62, 32), deep),
    at.front(moved(receiver(22), 48, 62), white),
    padlock(block(140, 106), { width: 52 }),
  ];
};
