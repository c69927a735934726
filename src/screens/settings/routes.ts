import { getString } from '@/core/texts/getString';
import { oneOf, optional, text } from '@/framework/navigation/params';
import type { RouteRecords } from '@/framework/navigation/routeRecord';

export const settingsRoutes = {
  AboutSettingsScreen: { title: 'about_settings_screen_title', trackingId: 'about_settings' },
  AddContactInfoScreen: {
    title: ({ context }) =>
      getString(
        context === 'email'
          ? 'contact_info_settings_edit_email_title'
          : 'contact_info_settings_edit_mobile_number_title',
      ),
    trackingId: 'settings_add_contact_info',
    params: { context: oneOf('email', 'sms') },
  },
  AppSettingsScreen: { title: 'app_settings_card_title', trackingId: 'app_settings' },
  ContactInfoSettingsScreen: { title: 'contact_info_settings_card_title', trackingId: 'settings_privacy' },
  LicensesScreen: { title: 'generic_licenses', trackingId: 'settings_licenses_screen' },
  PermissionSettingsScreen: { title: 'settings_permissions', trackingId: 'settings_permissions' },
  SettingsScreen: { title: 'generic_settings', trackingId: 'settings' },
  ValidateCustomerInfoScreen: {
    title: 'contact_info_settings_card_title',
    trackingId: 'validate_customer_info',
    path: 'verify-contact-info',
    hidesParams: true,
    params: {
      context: optional(text),
      updatedItem: optional(text),
      prefilledCode: optional(text),
    },
  },
} as const satisfies RouteRecords;
