// Each file answers the operations of a service.
import './services/agreements';
import './services/callCircle';
import './services/contacts';
import './services/countries';
import './services/customers';
import './services/customerSettings';
import './services/debt';
import './services/employeePayment';
import './services/mobileSubscription';
import './services/planOffers';
import './services/pushMessages';
import './services/simCards';
