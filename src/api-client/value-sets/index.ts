export * from './main';
export * from './shared';
