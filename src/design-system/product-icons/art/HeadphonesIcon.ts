import { block } from '../draw/block';
import { headset } from '../masters/headset';

export const HeadphonesIcon = () => headset(block(127, 130));
