export { VippsReceiverScreen } from './mobile-payment/VippsReceiverScreen';
export { InvoiceOverviewScreen } from './overview/InvoiceOverviewScreen';
