/*
 * Same parcel as the express version, but with a closed outline.
 */
import { line } from '../draw';

export const DeliveryIcon = () =>
  line(
    'M16 4.3L26.5 10V22L16 27.7L5.5 22V10ZM5.5 10L16 15.7L26.5 10M16 15.7V27.7M10.75 7.15L21.25 12.85V17.5',
  );
