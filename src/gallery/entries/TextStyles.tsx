import { View } from '@/design-system/elements/View';
import { renderComponent, renderLoadingComponent } from '@/framework/content/renderComponent';
import type { ContentItem, ItemKind, PropsOf } from '@/framework/content/types';
import type { Example } from '../types';

const title = 'Mobil Fri+';
const tagline = '412 34 567';
const overline = 'Abonnement';
const description = 'Ubegrenset data i Norge og 60 GB i EU/EØS, med full fart på 5G der du er.';
const info = 'Fornyes 1. februar';
const details = '1 249,50 kr';
const icon = { type: 'icon', iconName: 'SimIcon' } as const;

const styles: { [K in ItemKind]?: PropsOf<K> } = {
  onboardingTitleText: { title: 'Velkommen til Veltrum' },
  titleTextLarge: { title },
  titleText: { title },
  subtitleText: { title },
  titleTaglineText: { title, tagline },
  titleTaglinesText: { title, taglines: [tagline, info] },
  titleLargeTaglineText: { title, tagline },
  titleLargeTaglineOverlineText: { overline, title, tagline },
  titleDescriptionText: { title, description, maxLines: 1 },
  titleDescriptionInfoText: { title, description, info },
  descriptionText: { description },
  descriptionInfoText: { description, info: [info, tagline] },
  descriptionInfoHorizontalText: { description: title, info },
  infoText: { info },
  disclaimerText: { text: info },
  detailsText: { details },
  detailsSupportText: { details, leftBoldText: 'Forfall', support: '20. januar' },
  detailsManySupportText: {
    alignment: 'right',
    supportList: [{ leftBoldText: '12 GB', support: 'igjen' }, { support: 'av 60 GB' }],
  },
  detailsInfoHorizontalText: { details: '12,4 GB', info: 'av 60 GB' },
  textWithIcon: { text: title, icon },
  descriptionIconText: { description: title, icon },
  detailsIconText: { details: title, icon },
  overlineDisplayDetailsText: { overline: 'Data igjen', displayText: '12,4 GB', details: 'av 20 GB' },
};

/** Each style above its skeleton, both with the same props. */
export const examples: Example[] = Object.entries(styles).map(([type, props]) => {
  const item = { type, key: type, props } as ContentItem;
  return {
    name: type,
    draw: () => (
      <View style={{ gap: 16 }}>
        <View>{renderComponent(item)}</View>
        <View>{renderLoadingComponent(item)}</View>
      </View>
    ),
  };
});
