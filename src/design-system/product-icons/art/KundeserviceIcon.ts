import { block } from '../draw/block';
import { headset } from '../masters/headset';

export const KundeserviceIcon = () => headset(block(127, 130), { microphone: true });
