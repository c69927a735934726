export { FixedChannelsOverviewScreen } from './FixedChannelsOverviewScreen';
export { FmbbInternetSubscriptionOverviewScreen } from './overviews/FmbbInternetSubscriptionOverviewScreen';
export { InternetSubscriptionOverviewScreen } from './overviews/InternetSubscriptionOverviewScreen';
export { TVSubscriptionInfoBottomSheetScreen } from './overviews/TVSubscriptionInfoBottomSheetScreen';
export { TVSubscriptionOverviewScreen } from './overviews/TVSubscriptionOverviewScreen';
export { FixedProjectDetailsScreen } from './projects/FixedProjectDetailsScreen';
