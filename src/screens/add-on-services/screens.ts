export { CancelServiceScreen } from './cancelling/CancelServiceScreen';
export { ServiceDetailScreen } from './details/ServiceDetailScreen';
export { ServicesShowMoreScreen } from './list/ServicesShowMoreScreen';
export { OrderServiceScreen } from './ordering/OrderServiceScreen';
export { CancelPrivatePayServiceScreen } from './private-pay/CancelPrivatePayServiceScreen';
export { VippsReceiverEmployeePaymentScreen } from './private-pay/VippsReceiverEmployeePaymentScreen';
