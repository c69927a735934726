import { television, televisionPlace } from '../masters/television';

export const TVIcon = () => television(televisionPlace());
