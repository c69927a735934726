import { glenvoBadge } from '../masters/glenvo';
import { household } from '../masters/household';

export const GlenvoMobilogBredbandIcon = () => [household(), glenvoBadge()];
