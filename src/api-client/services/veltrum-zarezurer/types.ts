import type { LatestLocale } from '../../value-sets/second';

/** What the operator's network protection has stopped, already in the customer's language. */
export type ProtectionStatistics = {
  product?: { title?: string; description?: string };
  /** By category id, such as "blockedSms", in the order to show. */
  categories?: Record<string, ProtectionCategory>;
};

export type ProtectionCategory = {
  title: string;
  /** Ready to show, with the unit after it. */
  roundedValue: string | number;
  /** A small number may have none. */
  unit?: string;
  /** Where the figures come from. */
  dataSourceHeading?: string;
  dataSourceDescription?: string;
  subcategories?: ProtectionSubcategory[];
};

export type ProtectionSubcategory = {
  universalIdentifier: string;
  title: string;
  /** 0 to 100. */
  percentage: number;
  shortDescription?: string;
};

/** Norwegian without a locale. */
export type ProtectionStatisticsQuery = { locale?: LatestLocale };
