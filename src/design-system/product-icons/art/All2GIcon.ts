/*
 * Letters the shared pin 2G and passes three greys in place of its usual colours.
 */
import { pin } from '../masters/pin';

export const All2GIcon = () => pin('2G', ['#bec1cc', '#828899', '#bec1cc']);
