export { FixedChannelsOverviewScreen } from './FixedChannelsOverviewScreen';
