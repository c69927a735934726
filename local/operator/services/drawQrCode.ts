import { toBuffer } from 'qrcode';

/** The code of an eSIM as a PNG picture. */
export const paintQrCode = (content: string): Promise<Buffer> => toBuffer(content, { margin: 2, scale: 12 });

export const drawQrCode = async (content: string) =>
  new Blob([new Uint8Array(await paintQrCode(content))], { type: 'image/png' });
