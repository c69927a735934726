export { ErrorDetailsScreen } from './errorDetails/ErrorDetailsScreen';
