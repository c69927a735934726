import { useState } from 'react';
import { useGetAgreement, useGetAllProducts } from '@/api-client';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { getString } from '@/core/texts/getString';
import { makeButton } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem } from '@/framework/content/types';
import { useLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { useTitle } from '@/framework/navigation/useTitle';
import { RadiroduzDetailsScreen } from '@/screens/security/model/radir-oduz/RadiroduzDetailsScreen';
import { checkAmounts } from '@/screens/shared/ordering/checkAmounts';
import { isNotFound } from '@/screens/shared/reading/failureOf';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { refetchOnce } from '@/screens/shared/reading/queryState';
import { useRefreshOnFocus } from '@/screens/shared/reading/useRefreshOnFocus';
import {
  type AddOn,
  findAddOn,
  findCancellable,
  findInFamily,
  isActive,
  isChanging,
  isChoiceUnderWay,
  isPaidByAgreement,
} from '../model/findAddOn';
import { getServicesScreenTypeForSpecialProductIds } from '../model/getServicesScreenTypeForSpecialProductIds';
import { useFollowOrder } from '../model/useFollowOrder';
import { canOrderAtOnce, getProductActionType } from './getProductActionType';
import { makeServiceDetails } from './makeServiceDetails';
import { useImmediateOrder } from './useImmediateOrder';

/** What an add-on does and costs. The business network security has a page of its own, which can't order it. */
export function ServiceDetailScreen(props: ScreenProps<'ServiceDetailScreen'>) {
  const { msisdn, productId } = props.params;
  const hasOwnPage = getServicesScreenTypeForSpecialProductIds(productId) !== undefined;
  const { data, isPending } = useGetAllProducts(hasOwnPage ? getPrefixForMsisdn(msisdn) : undefined);
  const { offered, owned } = (data && findAddOn(data, props.params)) ?? {};
  // While it is being changed or cancelled, it still works.
  const isYetToCome = owned ? owned.orders?.some(({ status }) => status === 'NEW_OPEN') : offered;
  return hasOwnPage && !isPending && !isYetToCome ? (
    <RadiroduzDetailsScreen {...props} />
  ) : (
    <ServiceDetails {...props} />
  );
}

function ServiceDetails({ params, navigation }: ScreenProps<'ServiceDetailScreen'>) {
  const { msisdn, productId, inventoryId, isMonthlyPrice } = params;
  const products = useGetAllProducts(getPrefixForMsisdn(msisdn));
  const prices = checkAmounts(products);
  const refetch = () => refetchOnce(products);
  const openLink = useLinkOpener();
  const { isBusy, change } = useImmediateOrder(msisdn, products.refetch);
  const [chosenId, setChosenId] = useState<number>();

  const addOn = products.data && findAddOn(products.data, params);
  const actionType = getProductActionType(products.data, addOn?.familyId, productId, inventoryId);
  const isChoice = actionType === 'RADIO_BUTTON';
  // One that is ordered counts as owned.
  const ownedAlternative = addOn?.inventoryFamily?.products?.find(isActive)?.productId;
  const followed = (isChoice ? addOn?.inventoryFamily?.products : addOn && [addOn.product]) ?? [];
  const isAnyChanging = followed.some(isChanging);
  const isUnderWay = isChoice ? isChoiceUnderWay(followed) : isAnyChanging;
  useFollowOrder(isAnyChanging, refetch);
  useRefreshOnFocus(refetch);

  const productName = params.productName ?? addOn?.product.productName;
  const title = productName ?? getString('generic_details');
  useTitle(title);

  const family = addOn?.offerFamily ?? addOn?.inventoryFamily;
  const mayHaveAgreement = family !== undefined && isPaidByAgreement(family);
  const agreement = useGetAgreement(
    { msisdn, productOfferId: productId },
    { query: { enabled: mayHaveAgreement, staleTime: 0 } },
  );
  const isAgreementUnread = mayHaveAgreement && !agreement.data && !isNotFound(agreement.error);
  // An agreement goes on costing money also without its package.
  const canEndAgreement = agreement.data?.status === 'ACTIVE' || (isAgreementUnread && !addOn?.isOrderable);
  const openOrder = (ordered: { productId: number; productName?: string }) =>
    navigation.navigate('OrderServiceScreen', { familyId: addOn?.familyId, msisdn, ...ordered });

  const makeCancelButton = (onPress: () => void, disabled = false) =>
    makeButton('cancel_button', {
      type: 'tertiary',
      label: getString('services_cancel_service'),
      disabled,
      onPress,
    });

  const makeFooter = ({ familyId, isOrderable, product }: AddOn): ContentItem | undefined => {
    if (canEndAgreement) {
      return makeCancelButton(
        () => navigation.navigate('CancelPrivatePayServiceScreen', { msisdn, productId, productName }),
        agreement.isLoading,
      );
    }
    if (isOrderable) {
      return makeButton('order_button', {
        label: getString('generic_continue'),
        disabled: agreement.isLoading,
        onPress: () => openOrder({ productId, productName }),
      });
    }
    // Without a running agreement the package ends by itself.
    if (!product.isCancellable || agreement.data) return undefined;
    return makeCancelButton(
      () => navigation.navigate('CancelServiceScreen', { ...params, familyId }),
      !findCancellable(product, inventoryId),
    );
  };

  return (
    <Screen
      layout="default"
      refreshHandlers={[products.refetch, ...(mayHaveAgreement ? [agreement.refetch] : [])]}
      content={makeScreenContent(
        addOn
          ? makeServiceDetails({
              addOn,
              actionType,
              productName: title,
              isMonthlyPrice,
              // Once its agreement is ended, a package has been cancelled.
              canCancel: canEndAgreement || !!agreement.data || addOn.product.isCancellable === true,
              isChanging: isBusy || isUnderWay,
              prices,
              selectedProductId: (isBusy && chosenId) || ownedAlternative,
              onSwitch: () => {
                const inventoryProductId = findCancellable(addOn.product, inventoryId)?.inventoryProductId;
                if (addOn.isOrderable) change({ name: title, productId });
                else if (inventoryProductId) change({ name: title, inventoryProductId });
              },
              onSelect: ({ productId: selectedId, productName: name }) => {
                if (selectedId === ownedAlternative) return;
                if (canOrderAtOnce(findInFamily(products.data ?? {}, addOn.familyId, selectedId))) {
                  setChosenId(selectedId);
                  change({ name: title, productId: selectedId });
                } else openOrder({ productId: selectedId, productName: name });
              },
              onReadMore: openLink,
              onOpenCertificate: () => navigation.navigate('ProofOfInsuranceScreen', { msisdn, productId }),
              onOpenVoiceMail: () => navigation.navigate('VoiceMailSettingsScreen', { msisdn }),
            })
          : [{ data: makeMissingContent(products, { isBusy }) }],
      )}
      stickyFooter={addOn && actionType === 'BUTTON' ? makeFooter(addOn) : undefined}
    />
  );
}
