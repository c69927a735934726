import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { Share as NativeShare } from 'react-native';
import { fileName } from './fileName';
import type { Share } from './types';

export const share: Share = {
  hasSheet: true,
  async text(text, title) {
    await NativeShare.share({ message: text, title });
  },
  async file({ name, mimeType, content, title, uti }) {
    const file = new File(Paths.document, fileName(name));
    file.create({ overwrite: true });
    file.write(content, { encoding: 'base64' });
    await shareAsync(file.uri, { mimeType, dialogTitle: title, UTI: uti });
  },
};
