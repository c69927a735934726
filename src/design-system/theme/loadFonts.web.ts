import { type FontFace as Face, fonts } from './fonts';

/** Latin subsets of the phone's files, 13 kB each. The first four are in nearly every first screen. */
const files: [face: Face, file: string, first: boolean][] = [
  [fonts.regular, 'regular', true],
  [fonts.medium, 'medium', true],
  [fonts.bold, 'bold', true],
  [fonts.heavy, 'heavy-slanted', true],
  [fonts.light, 'light', false],
  [fonts.regularItalic, 'regular-italic', false],
];

/** After this many milliseconds the app starts with the system's typeface. */
const fontTimeout = 1500;

/** Await this before the first text is drawn. The other faces are fetched when a text first uses them. */
export async function loadFonts(): Promise<void> {
  const loading = files.map(([{ fontFamily, fontStyle }, file, first]) => {
    const face = new FontFace(fontFamily, `url(/fonts/${file}.woff2)`, { style: fontStyle, display: 'swap' });
    document.fonts.add(face);
    return first && face.load();
  });
  await Promise.race([
    Promise.allSettled(loading),
    new Promise((resolve) => setTimeout(resolve, fontTimeout)),
  ]);
}
