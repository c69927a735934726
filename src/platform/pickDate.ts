import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import type { PickDate } from './types';

export const pickDate: PickDate = ({ mode, date, minDate, maxDate }) =>
  new Promise((resolve, reject) => {
    const limits = mode === 'date' ? { minimumDate: minDate, maximumDate: maxDate } : {};
    DateTimePickerAndroid.open({
      mode,
      value: date,
      display: mode === 'date' ? 'calendar' : 'clock',
      is24Hour: true,
      ...limits,
      onValueChange: (_, chosen) => resolve(chosen),
      onDismiss: () => resolve(undefined),
      onError: reject,
    });
  });
