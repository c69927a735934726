import { Details, type DetailsProps, LoadingDetails } from '@/design-system/components/Details';
import { DisplayItem, LoadingDisplayItem } from '@/design-system/components/DisplayItem';
import { ErrorVertical, LoadingErrorVertical } from '@/design-system/components/ErrorVertical';
import { Feedback, type FeedbackProps, LoadingFeedback } from '@/design-system/components/Feedback';
import { Highlight, LoadingHighlight } from '@/design-system/components/Highlight';
import {
  LoadingSupportiveText,
  SupportiveText,
  type SupportiveTextProps,
} from '@/design-system/components/SupportiveText';
import { View } from '@/design-system/elements/View';
import { withKeys } from '@/design-system/elements/withKeys';
import type { Example } from '../types';

const long =
  'Du har brukt opp datamengden din i utlandet. Kjøp mer, eller vent til pakken fornyes 1. februar.';

const details: DetailsProps[] = [
  { details: '349 kr/md.' },
  { details: 'Aktiv', state: 'success', support: 'Siden 12. mars 2024' },
  { details: 'Venter på aktivering', state: 'info', alignment: 'circleIcon' },
  { details: 'Sperret', state: 'critical', support: long, alignment: 'productIcon' },
  { details: 'Avsluttes snart', state: 'warning', hideIcon: true },
];
const supportive: SupportiveTextProps[] = [
  { text: 'Minst åtte tegn', size: 'S' },
  { text: 'Nummeret er lagret', statusIcon: 'success' },
  { text: long, statusIcon: 'error', size: 'L' },
  { text: long, statusIcon: 'warning' },
  { text: 'Kan ikke endres', disabled: true },
  { text: 'Før rabatt: 499 kr', hideIcon: true, alignment: 'productIcon' },
];
const feedback: FeedbackProps[] = [
  { description: 'Endringene er lagret.', state: 'success' },
  { title: 'Data brukt opp', description: long, state: 'warning' },
  { title: 'Betaling feilet', description: long, info: 'Faktura 1234567', state: 'critical' },
  { description: 'Vi jobber med nettet der du bor.', info: 'Oppdatert kl. 14.05', state: 'info' },
  { title: 'Husk PUK-koden', description: 'Du trenger den om du taster feil PIN.', state: 'attention' },
  { description: 'Uten ikon', hideIcon: true },
];

export const examples: Example[] = [
  {
    name: 'Details',
    draw: () => (
      <View style={{ gap: 16 }}>
        {withKeys(details).map(({ key, item }) => (
          <Details key={key} {...item} />
        ))}
      </View>
    ),
  },
  {
    name: 'Details, loading',
    draw: () => (
      <View style={{ gap: 16 }}>
        {withKeys(details.slice(0, 3)).map(({ key, item }) => (
          <LoadingDetails key={key} {...item} />
        ))}
      </View>
    ),
  },
  {
    name: 'SupportiveText',
    draw: () => (
      <View style={{ gap: 16 }}>
        {withKeys(supportive).map(({ key, item }) => (
          <SupportiveText key={key} {...item} />
        ))}
        <LoadingSupportiveText />
      </View>
    ),
  },
  {
    name: 'Feedback',
    draw: () => (
      <View style={{ gap: 16 }}>
        {withKeys(feedback).map(({ key, item }) => (
          <Feedback key={key} {...item} />
        ))}
      </View>
    ),
  },
  {
    name: 'Feedback, loading',
    draw: () => (
      <View style={{ gap: 16 }}>
        {withKeys(feedback.slice(0, 4)).map(({ key, item }) => (
          <LoadingFeedback key={key} {...item} />
        ))}
      </View>
    ),
  },
  {
    name: 'ErrorVertical',
    draw: () => (
      <View style={{ gap: 16 }}>
        <ErrorVertical title="Noe gikk galt" description={long} info="Prøv igjen om litt" />
        <LoadingErrorVertical title="" description="" info="x" />
      </View>
    ),
  },
  {
    name: 'DisplayItem',
    draw: () => (
      <View style={{ gap: 16 }}>
        <DisplayItem overline="Data igjen" displayText="12,4 GB" details="av 20 GB" />
        <DisplayItem displayText="∞" imageUrl="/missing.png" />
        <LoadingDisplayItem overline="x" displayText="x" details="x" />
      </View>
    ),
  },
  {
    name: 'Highlight',
    draw: () => (
      <View style={{ gap: 16 }}>
        <Highlight icon="TagFilledIcon" text="Spar 100 kr i måneden" />
        <Highlight text="Kampanje" />
        <Highlight icon="TagFilledIcon" text="Kampanjen gjelder for alle nye familieabonnementer ut mars" />
        <LoadingHighlight />
      </View>
    ),
  },
];
