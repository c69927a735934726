import type { RequestOptions } from './customInstance';

/** For services that read a list parameter as its name repeated, without brackets: "id=1&id=2". */
export const repeatListNames: RequestOptions = { paramsSerializer: { indexes: null } };
