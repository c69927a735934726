import { openSystemDialog } from './simulated-phone/systemDialog';
import { systemText } from './simulated-phone/systemText';
import type { PickDate } from './types';

const two = (value: number) => String(value).padStart(2, '0');
const dayText = (date: Date) =>
  `${String(date.getFullYear()).padStart(4, '0')}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;
const timeText = (date: Date) => `${two(date.getHours())}:${two(date.getMinutes())}`;

/** The given moment with the day or the time that the user entered, in local time. */
function withInput(date: Date, mode: 'date' | 'time', text: string): Date | undefined {
  const [first, second, third] = text.split(/[-:]/).map(Number);
  if (first === undefined || second === undefined) return undefined;
  const changed = new Date(date);
  if (mode === 'time') changed.setHours(first, second);
  else if (third !== undefined) changed.setFullYear(first, second - 1, third);
  return changed;
}

export const pickDate: PickDate = ({ mode, date, minDate, maxDate }) =>
  new Promise((resolve) => {
    const title = systemText(mode === 'date' ? 'pickDate' : 'pickTime');
    const input = document.createElement('input');
    input.type = mode;
    input.style.cssText = 'box-sizing:border-box;width:100%;min-height:44px;padding:8px;font:inherit';
    input.setAttribute('aria-label', title);
    if (mode === 'date') {
      if (minDate) input.min = dayText(minDate);
      if (maxDate) input.max = dayText(maxDate);
    }
    input.value = mode === 'date' ? dayText(date) : timeText(date);

    const close = () => resolve(undefined);
    openSystemDialog({
      title,
      content: input,
      buttons: [
        { text: systemText('cancel'), style: 'cancel', onPress: close },
        {
          text: systemText('ok'),
          onPress: () => resolve(input.validity.valid ? withInput(date, mode, input.value) : undefined),
        },
      ],
      cancelable: true,
      onDismiss: close,
    });
  });
