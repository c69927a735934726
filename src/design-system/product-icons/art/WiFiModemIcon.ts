import { block } from '../draw/block';
import { modem } from '../masters/modem';

export const WiFiModemIcon = () => modem(block(92, 226), 156);
