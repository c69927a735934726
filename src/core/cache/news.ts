export { invalidateAll as outdateEarlierAnswers } from './freshness';
