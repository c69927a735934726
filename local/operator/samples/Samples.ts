import type { ArrivingAt, OperationName } from '../api/operations';
import type { PersonData } from '../people/PersonData';

export type Samples = {
  [Name in OperationName]?: (customer: PersonData) => Partial<ArrivingAt<Name>>[];
};
