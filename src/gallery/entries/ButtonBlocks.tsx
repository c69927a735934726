import { BrandableButton, LoadingBrandableButton } from '@/design-system/components/BrandableButton';
import { CallToAction, LoadingCallToAction } from '@/design-system/components/CallToAction';
import {
  CanvasButtonDynamic,
  LoadingCanvasButtonDynamic,
} from '@/design-system/components/CanvasButtonDynamic';
import { CanvasButtonFixed } from '@/design-system/components/CanvasButtonFixed';
import { CanvasListItem, LoadingCanvasListItem } from '@/design-system/components/CanvasListItem';
import {
  DetailsFilledButtonBlock,
  LoadingDetailsFilledButtonBlock,
} from '@/design-system/components/DetailsFilledButtonBlock';
import {
  DetailsGhostButtonBlock,
  LoadingDetailsGhostButtonBlock,
} from '@/design-system/components/DetailsGhostButtonBlock';
import { FilledButtonBlock, LoadingFilledButtonBlock } from '@/design-system/components/FilledButtonBlock';
import { GhostButtonBlock, LoadingGhostButtonBlock } from '@/design-system/components/GhostButtonBlock';
import { vippsWordMark } from '@/design-system/icons/vippsWordMark';
import { pair } from '../pair';
import type { Example } from '../types';

const press = () => undefined;
const two = {
  primaryTitle: 'Godta',
  primaryOnPress: press,
  secondaryTitle: 'Avslå',
  secondaryOnPress: press,
};

export const examples: Example[] = [
  pair('CallToAction', CallToAction, LoadingCallToAction, {
    label: 'Se alle',
    icon: 'RightIcon',
    onPress: press,
  }),
  pair('CanvasButtonDynamic', CanvasButtonDynamic, LoadingCanvasButtonDynamic, {
    label: 'Endre',
    type: 'secondary',
    alignment: 'center',
    onPress: press,
  }),
  pair('CanvasButtonFixed', CanvasButtonFixed, undefined, {
    label: 'Fortsett',
    type: 'primary',
    onPress: press,
  }),
  pair('CanvasListItem', CanvasListItem, LoadingCanvasListItem, {
    textLeft: 'Månedspris for abonnementet med alle tilleggstjenester',
    textRight: '1 249,50 kr',
    divider: true,
  }),
  pair('CanvasListItem, strong', CanvasListItem, LoadingCanvasListItem, {
    textLeft: 'Sum',
    textRight: '1 249,50 kr',
    strong: true,
  }),
  pair('FilledButtonBlock', FilledButtonBlock, LoadingFilledButtonBlock, two),
  pair('GhostButtonBlock', GhostButtonBlock, LoadingGhostButtonBlock, { ...two, variant: 'right' }),
  pair('FilledButtonBlock, long', FilledButtonBlock, LoadingFilledButtonBlock, {
    ...two,
    primaryTitle: 'Oppgrader abonnementet nå',
    secondaryTitle: 'Les mer om abonnementene',
  }),
  pair('DetailsFilledButtonBlock', DetailsFilledButtonBlock, LoadingDetailsFilledButtonBlock, {
    detailsText: '399 kr/md.',
    supportText: 'Første måned er gratis',
    buttonTitle: 'Bestill',
    onPress: press,
  }),
  pair('DetailsFilledButtonBlock, secondary', DetailsFilledButtonBlock, LoadingDetailsFilledButtonBlock, {
    detailsText: 'Inkludert',
    buttonTitle: 'Administrer',
    buttonType: 'secondary',
    onPress: press,
  }),
  pair('DetailsGhostButtonBlock', DetailsGhostButtonBlock, LoadingDetailsGhostButtonBlock, {
    detailsText: 'Automatisk påfylling når det er tomt',
    buttonTitle: 'Endre',
    onPress: press,
  }),
  pair('BrandableButton', BrandableButton, LoadingBrandableButton, {
    label: 'Betal med',
    labelColor: '#ffffff',
    backgroundColor: '#ff5b24',
    minHeight: 48,
    borderRadius: 24,
    justifyContent: 'center',
    paddingVertical: 4,
    iconSVGXml: vippsWordMark,
    iconPlacement: 'right',
    onPress: press,
  }),
];
