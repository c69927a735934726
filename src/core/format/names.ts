import { getString } from '../texts/getString';

type Optional<T> = T | null | undefined;
type Fields<K extends string> = { [P in K]?: Optional<string> };

export type NamedAddress = Fields<
  'streetName' | 'streetNumber' | 'entranceCode' | 'postalCode' | 'postalPlace'
>;
export interface NamedCustomer extends Fields<'firstName' | 'middleName' | 'lastName' | 'organizationName'> {
  isOrganization?: Optional<boolean>;
  organization?: unknown;
  address?: Optional<NamedAddress>;
  postalAddress?: Optional<NamedAddress>;
}

const join = (parts: Optional<string>[], separator = ' ') => parts.filter(Boolean).join(separator);

export function getCustomerDisplayName(customer: Omit<NamedCustomer, 'address' | 'postalAddress'>): string {
  const { isOrganization, organization, organizationName, firstName, middleName, lastName } = customer;
  if (isOrganization || organization || organizationName) return organizationName ?? '';
  return join([firstName, middleName, lastName]);
}

export function getInitials({ firstName, lastName }: Fields<'firstName' | 'lastName'>): string {
  return (firstName ?? '').slice(0, 1) + (lastName ?? '').slice(0, 1);
}

export function getHandsetName({ vendor, model }: Fields<'vendor' | 'model'>): string {
  return join([vendor, model]);
}

export function getDeviceName({ manufacturer, model }: Fields<'manufacturer' | 'model'>): string {
  return join([manufacturer, model]);
}

function selectAddress(customer: NamedCustomer, kind = 'CUSTOM'): Optional<NamedAddress> {
  if (kind === 'POSTAL') return customer.postalAddress;
  return kind === 'CUSTOM' || kind === 'RESIDENCE' ? customer.address : undefined;
}

/** `addressKind` "POSTAL" asks for the postal address; without one the home address counts. */
function getStreetAddress(customer: NamedCustomer, addressKind?: string): string {
  const address = selectAddress(customer, addressKind);
  return join([address?.streetName, address?.streetNumber, address?.entranceCode]);
}

function getPostal(customer: NamedCustomer, addressKind?: string): string {
  const address = selectAddress(customer, addressKind);
  return join([address?.postalCode, address?.postalPlace]);
}

export function formatDisplayFullAddress(customer: NamedCustomer, addressKind?: string): string {
  return join([getStreetAddress(customer, addressKind), getPostal(customer, addressKind)], ', ');
}

const simNames = {
  DATACARD1: 'device_overview_sim_type_datacard',
  MAIN: 'device_overview_sim_type_main',
  TWIN: 'device_overview_sim_type_twin',
} as const;

export function getSimName(simType: Optional<string>): string | undefined {
  return simType && Object.hasOwn(simNames, simType)
    ? getString(simNames[simType as keyof typeof simNames])
    : undefined;
}

/** What a device is called: its make and model, or the kind of its SIM card while the device isn't known. */
export function getNameString(device: {
  handset?: Optional<Fields<'imei' | 'vendor' | 'model'>>;
  simCard?: Optional<{ type?: Optional<string> }>;
}): string | undefined {
  const { imei, vendor, model } = device.handset ?? {};
  if (!imei || !(vendor || model)) return getSimName(device.simCard?.type);
  return join([vendor?.trim(), model?.trim()]);
}
