export * from '../value-sets/second';
export * from '../value-sets/shared';
