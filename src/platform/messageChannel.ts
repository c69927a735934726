/** The notification channel of the operator's messages. The system uses it too, for those that it shows itself. */
export const messageChannel = 'remote_notifications';
