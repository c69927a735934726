import { recorder } from './recorder';
import type { Surveys } from './types';

const record =
  (operation: keyof Surveys) =>
  (...values: unknown[]) =>
    recorder.record('surveys', operation, ...values);

export const surveys: Surveys = {
  initialize: record('initialize'),
  setUserTrait: record('setUserTrait'),
  enterScreen: record('enterScreen'),
  leaveScreen: record('leaveScreen'),
  invokeEvent: record('invokeEvent'),
  reset: record('reset'),
};
