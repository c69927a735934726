import { failureOf } from '@/screens/shared/reading/failureOf';
import type { ErrorCarouselItem } from '../types';

export function createErrorCard(index: number, error: unknown): ErrorCarouselItem {
  const { errorCode, description } = failureOf(error);
  return {
    type: 'error',
    key: `error:${index}`,
    errorCode: errorCode === undefined ? undefined : Number(errorCode),
    description,
  };
}
