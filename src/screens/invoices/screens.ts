export { CreditMemoDetailsScreen } from './details/CreditMemoDetailsScreen';
export { FTVInvoiceDetailsScreen as FTVInvoiceDetails } from './details/FTVInvoiceDetailsScreen';
export { MobileInvoiceDetailsScreen as MobileInvoiceDetails } from './details/MobileInvoiceDetailsScreen';
export { PostponeFTVInvoiceScreen } from './details/PostponeFTVInvoiceScreen';
export { PostponeMobileInvoiceScreen } from './details/PostponeMobileInvoiceScreen';
export { VippsReceiverScreen } from './mobile-payment/VippsReceiverScreen';
export { InvoiceOverviewScreen } from './overview/InvoiceOverviewScreen';
