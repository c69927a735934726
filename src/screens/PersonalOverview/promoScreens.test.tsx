import { cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { TestServiceLocator } from '@/core/locator/TestServiceLocator';
import { defaults } from '@/core/remote-config/defaults';
import { remoteConfigService } from '@/platform/remoteConfig';
import { showScreen } from '@/screens/shared/testing/showScreen';
import { GlenvoPromoScreen } from './GlenvoPromoScreen';
import { PromotedFeatureScreen } from './PromotedFeatureScreen';

const msisdn = '42130811';
const subscription = `GET /mobile-subscription/v1/tel:${msisdn}`;
const navigation = { setOptions: jest.fn(), goBack: jest.fn(), navigate: jest.fn(), isFocused: () => true };

const showFeature = (answers: Record<string, unknown>, locator = new TestServiceLocator()) =>
  showScreen(
    <PromotedFeatureScreen params={{ msisdn }} navigation={navigation as never} />,
    answers,
    locator,
  );

beforeEach(() => remoteConfigService.setDefaults(defaults));

test('a promoted feature without an address tells so', async () => {
  const locator = new TestServiceLocator();
  showFeature({ [subscription]: { promotedFeature: { header: 'Sharing' } } }, locator);
  const showSnack = jest.spyOn(locator.getSnackService(), 'showSnack');
  fireEvent.click(await screen.findByText('Open'));
  expect(showSnack).toHaveBeenCalledTimes(1);
  expect(navigation.setOptions).toHaveBeenCalledWith({ title: 'Sharing' });
});

test.each([
  ['Subscription has no promoted features', { [subscription]: {} }],
  ['Oops, something went wrong!', {}],
])('without a feature it says "%s"', async (text, answers) => {
  showFeature(answers);
  await screen.findByText(text);
});

test('the security plan can be ordered only while it is offered', async () => {
  const show = (answers: Record<string, unknown>) =>
    showScreen(
      <GlenvoPromoScreen params={{ msisdn, subscriptionId: 55102 }} navigation={navigation as never} />,
      answers,
    );
  show({});
  fireEvent.click(await screen.findByText('Change to Glenvo'));
  expect(screen.getByText('Oops, something went wrong!')).toBeTruthy();
  expect(navigation.navigate).not.toHaveBeenCalled();
  cleanup();

  const { preferences } = show({
    [subscription]: { msisdn, roles: ['OWNER'], subscriptionProductId: 55102 },
    [`${subscription}/alternatives`]: [{ subscriptions: [{ subscriptionProductId: 55400, name: 'Pluss' }] }],
    'GET /customers/v1/': { userId: 'u1' },
  });
  fireEvent.click(await screen.findByText('Change to Glenvo'));
  await waitFor(() => expect(navigation.navigate).toHaveBeenCalledTimes(1));
  expect(preferences.get('shoppingCartContent')).toMatchObject([
    { msisdn, newSubscriptionProductId: 55400, userId: 'u1', status: 'complete' },
  ]);
});
