import { on } from '../api/on';
import { refuse } from '../api/refuse';

on('submit', ({ body }) => {
  if (!body.event) throw refuse(400, 400, 'The event is missing');
});

on('getUserNotificationSubscriptions', ({ customer }) => customer.pushSubscriptions);

on('createUserNotificationSubscription', ({ customer, body }) => {
  const subscription = { ...body, appId: 'dozezizuvar' };
  const others = customer.pushSubscriptions.filter(({ deviceToken }) => deviceToken !== body.deviceToken);
  customer.pushSubscriptions = [...others, subscription];
  return subscription;
});

on('deleteUserDeviceSubscription', ({ customer, params }) => {
  customer.pushSubscriptions = customer.pushSubscriptions.filter(
    ({ deviceToken }) => deviceToken !== params.deviceToken,
  );
});
