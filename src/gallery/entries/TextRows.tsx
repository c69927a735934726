import { useState } from 'react';
import { Button } from '@/design-system/components/Button';
import { ContentSeparatorWithTooltip } from '@/design-system/components/ContentSeparatorWithTooltip';
import { DescriptionInfo } from '@/design-system/components/DescriptionInfo';
import { LoadingTermsAndConditions, TermsAndConditions } from '@/design-system/components/TermsAndConditions';
import { LoadingTextWithPadding, TextWithPadding } from '@/design-system/components/TextWithPadding';
import { TitleDescription } from '@/design-system/components/TitleDescription';
import { TitleLargeTagline } from '@/design-system/components/TitleLargeTagline';
import { TitleTagline } from '@/design-system/components/TitleTagline';
import { View } from '@/design-system/elements/View';
import type { Example } from '../types';

const title = 'Mobil Fri+ for hele familien, også på hytta';
const description = 'Ubegrenset data i Norge og 60 GB i EU/EØS, med full fart på 5G der du er.';

const greeting = { type: 'Title', size: 'S', weight: 'Bold', children: 'Hei, Kari' } as const;

const terms =
  'Jeg godtar <a href="https://example.com/vilkar">vilkårene</a> og at tjenesten starter før angrefristen på 14 dager er ute.';

export const examples: Example[] = [
  {
    name: 'TitleTagline',
    draw: () => (
      <View style={{ gap: 16 }}>
        <TitleTagline title="Kari Nordmann" />
        <TitleTagline title="Kari Nordmann" tagline="412 34 567" isInteractive />
        <TitleTagline title={title} tagline={description} isInteractive interactiveIcon="ExternalLinkIcon" />
      </View>
    ),
  },
  {
    name: 'TitleTagline and separator with tooltips',
    draw: () => {
      const [isVisible, setVisible] = useState(true);
      const tooltip = { type: 'plain', isVisible, onDismiss: () => setVisible(false) } as const;
      return (
        <View>
          <TitleTagline
            title="Abonnementet ditt"
            isInteractive
            tooltip={{ ...tooltip, title: 'Trykk her', placement: 'left' }}
          />
          <ContentSeparatorWithTooltip
            size="3XL"
            tooltip={{ ...tooltip, title: 'Midt i mellom', placement: 'bottom' }}
          />
          <Button label="Vis igjen" size="S" type="secondary" onPress={() => setVisible(true)} />
        </View>
      );
    },
  },
  {
    name: 'TitleLargeTagline',
    draw: () => (
      <View style={{ gap: 16 }}>
        <TitleLargeTagline title="Faktura" tagline="Forfaller 14. februar" />
        <TitleLargeTagline title={title} tagline={description} overline="Anbefalt" />
      </View>
    ),
  },
  {
    name: 'TitleDescription',
    draw: () => (
      <View style={{ gap: 16 }}>
        <TitleDescription title="eSIM" description="Bytt til eSIM" />
        <TitleDescription title={title} description={description} info="Fornyes 1. februar" isInteractive />
      </View>
    ),
  },
  {
    name: 'DescriptionInfo',
    draw: () => (
      <View style={{ gap: 16 }}>
        <DescriptionInfo description="Mobil Fri+" />
        <DescriptionInfo
          description={description}
          info={['Gjelder fra 1. mars', 'Ingen binding']}
          isInteractive
          interactiveIcon="ChevronDownIcon"
        />
      </View>
    ),
  },
  {
    name: 'TextWithPadding',
    draw: () => (
      <View>
        <TextWithPadding {...greeting} />
        <LoadingTextWithPadding type="Title" size="S" />
      </View>
    ),
    spansWindow: true,
  },
  {
    name: 'TermsAndConditions',
    draw: () => {
      const [checked, setChecked] = useState(false);
      const onPress = () => setChecked(!checked);
      return (
        <View style={{ gap: 16 }}>
          <TermsAndConditions html={terms} checked={checked} onPress={onPress} onHTMLLinkPress={() => {}} />
          <TermsAndConditions html={terms} onPress={onPress} onHTMLLinkPress={() => {}} error />
          <TermsAndConditions html={'Jeg godtar vilkårene'} onPress={onPress} checked disabled />
          <LoadingTermsAndConditions />
        </View>
      );
    },
  },
];
