export {
  optimisticTimeout as longestHold,
  updateBriefly as holdBriefly,
  updateOptimistically as holdChange,
} from '@/core/cache/updateOptimistically';
