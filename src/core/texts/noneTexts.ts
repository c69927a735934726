/*
 * Lists the keys of texts that claim that something is absent, and derives from them the type that
 * keeps those keys out of `getString`. `as const` keeps each key as a literal type, and
 * `satisfies` rejects a key that the table of texts lacks.
 */
import type { AnyTextKey } from './getString';

/**
 * Texts that say that there is nothing. `getString` doesn't take them, since a cached answer may lack what is new:
 * `checkNone` gives them once a current answer has confirmed it.
 */
export const noneTexts = [
  'birthday_screen_no_subscriptions_card_title',
  'ChangeInternetSpeedScreen:no_offers_description',
  'ChangeInternetSpeedScreen:no_offers_title',
  'empty_view_default_subtitle',
  'empty_view_default_title',
  'InsuranceOverviewScreen:no_insurances',
  'invoice_no_unpaid_invoices',
  'InvoiceControlOverviewScreen:no_costs_feedback_description',
  'InvoiceControlOverviewScreen:no_costs_feedback_title',
  'InvoiceOverviewScreen:no_invoices_description',
  'InvoiceOverviewScreen:no_invoices_title',
  'LirvoArchiveScreen:no_messages',
  'lukamo_no_breaches_title',
  'lukamo_no_leaks_related_to_emails_tagline',
  'lukamo_no_leaks_tagline',
  'lukamo_no_new_leaks_tagline',
  'lukamo_no_new_leaks_title',
  'missing_information',
  'no_mobile_subscription',
  'PersonalOverviewScreen:no_subs_overline',
  'promoted_feature_not_found',
  'security_overview_no_services',
  'SecurityScreen:ulmeno_success_status',
  'services_data_purchase_empty_subtitle',
  'services_data_purchase_empty_title',
  'sim_order_no_offer_available_subtitle',
  'sim_order_no_offer_available_title',
  'sub_carousel_no_subscription',
  'subscription_overview_no_services',
  'SubscriptionOverview:no_sim_info_description',
  'SubscriptionOverview:no_sim_info_title',
  'TindvoArchiveScreen:no_articles',
  'vpn_not_included_title',
] as const satisfies AnyTextKey[];

/**
 * `TextKey` excludes this union, so a key added to the list above stops compiling wherever it is
 * passed to `getString` directly.
 */
export type NoneText = (typeof noneTexts)[number];
/**
 * The signature of the function that does give these texts; `sayNone` implements it by casting the
 * key.
 */
export type SayNone = (key: NoneText) => string;
