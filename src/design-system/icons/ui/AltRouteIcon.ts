import { line } from '../draw';

export const AltRouteIcon = () =>
  line('M11 9L16 4L21 9M16 4V12H19A2 2 0 0 1 21 14V23A2 2 0 0 1 19 25H16V28M16 16V17.2M16 20.2V21.4');
