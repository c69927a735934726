export { invalidateServices as outdateReads, isOfService } from './refetchAfterChange';
