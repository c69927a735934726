/*
 * Parcel whose lower-left edges stay open to make room for the speed lines.
 */
import { line } from '../draw';

export const DeliveryExpressIcon = () =>
  line(
    'M5.5 13.5V10L16 4.3L26.5 10V22L16 27.7L12.5 25.8M5.5 10L16 15.7L26.5 10M16 15.7V27.7M10.75 7.15L21.25 12.85V17.5M3 18H11M5 22H10',
  );
