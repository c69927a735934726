import { type DeviceState, device, useDevice } from '@/platform/simulated-phone/device';
import type { DeviceContact, PermissionStatus } from '@/platform/types';
import { Choice, Field, Panel, TextLine } from './controls';

const statuses: [PermissionStatus, string][] = [
  ['undetermined', 'Not asked yet'],
  ['granted', 'Allowed'],
  ['denied', 'Denied'],
];
const permissionNames: Record<keyof DeviceState['permissions'], string> = {
  notifications: 'Notifications',
  contacts: 'Contacts',
  location: 'Location',
};

const toLine = ({ name, phoneNumbers }: DeviceContact) => [name, ...phoneNumbers].join(', ');

function toContact(line: string): DeviceContact {
  const [name = '', ...phoneNumbers] = line.split(',').map((part) => part.trim());
  const [firstName, ...rest] = name.split(' ');
  return { name, firstName, lastName: rest.join(' '), phoneNumbers };
}

export function PeoplePanel() {
  const { permissions, permissionAnswer, contacts, installedApps } = useDevice();
  const lines = contacts.map(toLine).join('\n');
  return (
    <Panel title="Permissions and contents">
      {(['notifications', 'contacts', 'location'] as const).map((name) => (
        <Choice
          key={name}
          label={permissionNames[name]}
          value={permissions[name]}
          options={statuses}
          onChange={(status) => device.set({ permissions: { [name]: status } })}
        />
      ))}
      <Choice
        label="When the app asks"
        value={permissionAnswer}
        options={[
          ['ask', 'Show the question'],
          ['granted', 'Allow'],
          ['denied', 'Deny'],
        ]}
        onChange={(value) => device.set({ permissionAnswer: value })}
      />
      <TextLine
        label="Other apps"
        value={installedApps.join(', ')}
        onChange={(text) => device.set({ installedApps: text.split(/[\s,]+/).filter(Boolean) })}
      />
      <Field label="Address book: a name and its numbers a line">
        <textarea
          key={lines}
          rows={4}
          defaultValue={lines}
          onBlur={({ target }) => {
            const filled = target.value.split('\n').filter((line) => line.trim());
            if (target.value !== lines) device.set({ contacts: filled.map(toContact) });
          }}
        />
      </Field>
    </Panel>
  );
}
