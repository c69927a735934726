import { getApiErrorInfo, getErrorDescription } from '@/core/errors';
import { getString } from '@/core/texts/getString';

/** Why this device couldn't be logged in at the VPN provider. */
export function describeLoginFailure(error: unknown) {
  const reason = getErrorDescription(error);
  const general = [getString('nuvel_vpn_login_issue_description'), getString('generic_error_message')];
  const call = getApiErrorInfo(error);
  return {
    /** Only where it says more than that something went wrong. */
    reason: general.includes(reason) ? undefined : reason,
    /** The service and the VPN provider each word this refusal differently, so any refusal may mean it. */
    mayHaveTooManyDevices: !call || /^4\d\d$/.test(String(call.status)),
  };
}
