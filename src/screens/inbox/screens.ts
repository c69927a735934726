export { InboxScreen as Inbox } from './InboxScreen';
