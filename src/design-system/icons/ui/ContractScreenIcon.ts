/*
 * Both arrowheads point inwards, with their corners at (18, 14) and (14, 18).
 */
import { line } from '../draw';

export const ContractScreenIcon = () => line('M25 7L18 14M18 7V14H25M7 25L14 18M14 25V18H7');
