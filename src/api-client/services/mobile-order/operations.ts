import { read } from '../../scheme/read';
import { write } from '../../scheme/write';
import type { MobileOrder, MobileOrderValidation, NumberReservation, PortTimes, ReservedNumbers } from './types';

export const { softCreditEvaluationUsingGET, getSoftCreditEvaluationUsingGETQueryKey, getSoftCreditEvaluationUsingGETQueryOptions, useSoftCreditEvaluationUsingGET } =
  read()('softCreditEvaluationUsingGET', '/mobile-order/v2/creditcheck/soft', 'private');
export const { sendEsimQrCodeEmailByMsisdnUsingGET, getSendEsimQrCodeEmailByMsisdnUsingGETQueryKey, getSendEsimQrCodeEmailByMsisdnUsingGETQueryOptions, useSendEsimQrCodeEmailByMsisdnUsingGET } =
  read()('sendEsimQrCodeEmailByMsisdnUsingGET', '/mobile-order/v2/esim/msisdn/{msisdn}/send-qrcode-email', 'unsentBody', 'private');
export const { getEsimQrCodesByOrderIdUsingGET, getGetEsimQrCodesByOrderIdUsingGETQueryKey, getGetEsimQrCodesByOrderIdUsingGETQueryOptions, useGetEsimQrCodesByOrderIdUsingGET } =
  read()('getEsimQrCodesByOrderIdUsingGET', '/mobile-order/v2/esim/orderId/{orderId}/qrcodes', 'private');
export const { sendEsimQrCodeEmailByOrderIdUsingGET, getSendEsimQrCodeEmailByOrderIdUsingGETQueryKey, getSendEsimQrCodeEmailByOrderIdUsingGETQueryOptions, useSendEsimQrCodeEmailByOrderIdUsingGET } =
  read()('sendEsimQrCodeEmailByOrderIdUsingGET', '/mobile-order/v2/esim/orderId/{orderId}/send-qrcode-email', 'unsentBody', 'private');
export const { sendQrcodeActivationEmailUsingPOST, getSendQrcodeActivationEmailUsingPOSTMutationOptions, useSendQrcodeActivationEmailUsingPOST } =
  write()('POST', 'sendQrcodeActivationEmailUsingPOST', '/mobile-order/v2/esim/sendQrcodeActivationEmail', 'json');
export const { reserveLUNumberUsingGET, getReserveLUNumberUsingGETQueryKey, getReserveLUNumberUsingGETQueryOptions, useReserveLUNumberUsingGET } =
  read()('reserveLUNumberUsingGET', '/mobile-order/v2/numbers/lu/reserve');
export const { organizationNumberSeriesUsingGET, getOrganizationNumberSeriesUsingGETQueryKey, getOrganizationNumberSeriesUsingGETQueryOptions, useOrganizationNumberSeriesUsingGET } =
  read()('organizationNumberSeriesUsingGET', '/mobile-order/v2/numbers/organizationSeries?accessType');
export const { reserveNumbersUsingGET, getReserveNumbersUsingGETQueryKey, getReserveNumbersUsingGETQueryOptions, useReserveNumbersUsingGET } =
  read<ReservedNumbers, NumberReservation>()('reserveNumbersUsingGET', '/mobile-order/v2/numbers/reserve?amount&productId&accessType&numberClass', 'record');
export const { getNumberInformationUsingGET, getGetNumberInformationUsingGETQueryKey, getGetNumberInformationUsingGETQueryOptions, useGetNumberInformationUsingGET } =
  read()('getNumberInformationUsingGET', '/mobile-order/v2/numbers/{number}');
export const { createOrderUsingPOST, getCreateOrderUsingPOSTMutationOptions, useCreateOrderUsingPOST } =
  write<unknown, MobileOrder>()('POST', 'createOrderUsingPOST', '/mobile-order/v2/order', 'json');
export const { reserveOrderIdUsingGET, getReserveOrderIdUsingGETQueryKey, getReserveOrderIdUsingGETQueryOptions, useReserveOrderIdUsingGET } =
  read()('reserveOrderIdUsingGET', '/mobile-order/v2/order/orderId');
export const { validateOrderUsingPOST, getValidateOrderUsingPOSTMutationOptions, useValidateOrderUsingPOST } =
  write<MobileOrderValidation, MobileOrder>()('POST', 'validateOrderUsingPOST', '/mobile-order/v2/order/validate', 'json');
export const { getPortTimesUsingGET, getGetPortTimesUsingGETQueryKey, getGetPortTimesUsingGETQueryOptions, useGetPortTimesUsingGET } =
  read<PortTimes>()('getPortTimesUsingGET', '/mobile-order/v2/order/validporttimes?withPostageTime', 'record');
export const { getRulesForProductUsingGET, getGetRulesForProductUsingGETQueryKey, getGetRulesForProductUsingGETQueryOptions, useGetRulesForProductUsingGET } =
  read()('getRulesForProductUsingGET', '/mobile-order/v2/product/rules/{productId}');
export const { cancelPendingOrderUsingDELETE, getCancelPendingOrderUsingDELETEMutationOptions, useCancelPendingOrderUsingDELETE } =
  write()('DELETE', 'cancelPendingOrderUsingDELETE', '/mobile-order/v2/update/{orderId}/cancel');
export const { updateEquipmentUsingPUT, getUpdateEquipmentUsingPUTMutationOptions, useUpdateEquipmentUsingPUT } =
  write()('PUT', 'updateEquipmentUsingPUT', '/mobile-order/v2/update/{orderId}/equipment', 'json');
export const { finalizePendingOrderUsingPUT, getFinalizePendingOrderUsingPUTMutationOptions, useFinalizePendingOrderUsingPUT } =
  write()('PUT', 'finalizePendingOrderUsingPUT', '/mobile-order/v2/update/{orderId}/finalize');
export const { updateSimcardUsingPUT, getUpdateSimcardUsingPUTMutationOptions, useUpdateSimcardUsingPUT } =
  write()('PUT', 'updateSimcardUsingPUT', '/mobile-order/v2/update/{orderId}/simcard', 'json');
