import { frame, line, turn } from '../draw';

export function BrokenScreenAlternativeIcon() {
  const crack = 'M17 13.5L15 18L9.5 18.2M15 18L22.5 20.5M15 18L14.5 22L9.8 25.4';
  return (
    turn(frame(8.5, 4.6, 23.5, 26.6, 2) + line(`M14 8.6H18${crack}`), -30, 16, 15.6) + line('M10.4 28H21.4')
  );
}
