export { VippsReceiverScreen } from './VippsReceiverScreen';
