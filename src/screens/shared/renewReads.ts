export {
  refetchAfterChange as renewReads,
  refetchInThisTab as followChange,
  secondReadDelay,
} from '@/core/cache/refetchAfterChange';
