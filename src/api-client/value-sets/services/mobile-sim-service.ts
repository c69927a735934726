import { type ValueOf, valueSet } from '../valueSet';

export const IccIDSimType = valueSet('VELTRUM', 'PLINKTA', 'DUMMY', 'PLINKTA_PRIORITET', 'ORVEN', 'KELDRA', 'TIRBO', 'NOVREK', 'JELTA', 'VELTRUM_IOT_M2M', 'ORVEN_IOT_M2M', 'NOVREK_IOT_M2M', 'PLINKTA_IOT_M2M', 'TIRBO_IOT_M2M', 'FIMRA_PRIORITET', 'NOVREK_PRIORITET', 'TIRBO_PRIORITET', 'DORVIK', 'DORVIK_IOT_M2M', 'DORVIK_PRIORITET', 'UNKNOWN');
export type IccIDSimType = ValueOf<typeof IccIDSimType>;
export const SimCardDistributedOrderSimcardType = valueSet('MAIN', 'TWIN', 'DATA');
export type SimCardDistributedOrderSimcardType = ValueOf<typeof SimCardDistributedOrderSimcardType>;
