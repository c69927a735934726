/*
 * Letter f cut from a disc; its stem runs to y = 30, past the disc's edge at 29, so it stays open
 * below.
 */
import { cut, disc, solid } from '../draw';

export const FacebookIcon = () =>
  cut(
    disc(16, 16, 13),
    solid(
      'M14 30V19.9H10.7V16.1H14V13.4C14 10 16 8.1 19 8.1C20 8.1 21 8.2 21.8 8.4V11.6H20.1C18.6 11.6 18 12.4 18 13.8V16.1H21.6L21 19.9H18V30Z',
    ),
  );
