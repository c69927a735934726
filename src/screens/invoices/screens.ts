export { VippsReceiverScreen } from './mobile-payment/VippsReceiverScreen';
