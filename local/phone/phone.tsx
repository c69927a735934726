import { createRoot } from 'react-dom/client';
import { ConnectionPanel } from './ConnectionPanel';
import { EventsPanel } from './EventsPanel';
import { PeoplePanel } from './PeoplePanel';
import { PhoneFrame } from './PhoneFrame';
import { RecordPanel } from './RecordPanel';
import { ServicesPanel } from './ServicesPanel';
import { SystemPanel } from './SystemPanel';
import { VpnPanel } from './VpnPanel';

/** Each panel is one topic; a new one only has to be placed here. */
function PhonePage() {
  return (
    <>
      <PhoneFrame />
      <main>
        <div className="panels">
          <SystemPanel />
          <ConnectionPanel />
          <EventsPanel />
          <ServicesPanel />
          <PeoplePanel />
          <VpnPanel />
          <RecordPanel />
        </div>
      </main>
    </>
  );
}

createRoot(document.body).render(<PhonePage />);
