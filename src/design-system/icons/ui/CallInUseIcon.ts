import { arc, line } from '../draw';
import { handset } from '../shapes';

export const CallInUseIcon = () =>
  line(handset) + line(arc(17.3, 15.3, 5.25, 0, 90)) + line(arc(16.9, 15.6, 9.75, 0, 90));
