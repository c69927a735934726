export { DeviceOverviewScreen } from './devices/DeviceOverviewScreen';
export { HandsetInsuranceDetailsScreen } from './insurance/HandsetInsuranceDetailsScreen';
export { InsuranceChangeScreen } from './insurance/InsuranceChangeScreen';
export { InsuranceOrderDetailsScreen } from './insurance/InsuranceOrderDetailsScreen';
export { InsuranceOrderScreen } from './insurance/InsuranceOrderScreen';
export { InsuranceOverviewScreen } from './insurance/InsuranceOverviewScreen';
export { ProofOfInsuranceScreen } from './insurance/ProofOfInsuranceScreen';
