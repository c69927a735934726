export { ContentNotFoundScreen } from './ContentNotFoundScreen';
