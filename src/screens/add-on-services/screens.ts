export { ServiceDetailScreen } from './details/ServiceDetailScreen';
