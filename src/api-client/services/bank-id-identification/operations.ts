import { read } from '../../scheme/read';

export const { getRequirements, getGetRequirementsQueryKey, getGetRequirementsQueryOptions, useGetRequirements } =
  read()('getRequirements', '/bank-id-identification/v1/requirements');
