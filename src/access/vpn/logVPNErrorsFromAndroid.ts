import { captureException } from '@/core/captureException';
import { files } from '@/platform/files';

function toExtra(line: string): [name: string, value: string] {
  const end = line.indexOf(': ');
  return end < 0 ? [line, ''] : [line.slice(0, end), line.slice(end + 2)];
}

/** Reports each file whose name begins with `prefix`, and deletes it. What can't be read stays for the next start. */
async function logErrorFromFile(prefix: string, error: Error): Promise<void> {
  const names = await files.list().catch(() => []);
  const report = async (name: string) => {
    const text = await files.read(name);
    captureException(error, Object.fromEntries(text.split('\n').map(toExtra)));
    await files.remove(name);
  };
  await Promise.allSettled(names.filter((name) => name.startsWith(prefix)).map(report));
}

/** The native side of the VPN can't report its failures itself: it leaves them in files. */
export function logVPNErrorsFromAndroid(): void {
  logErrorFromFile('vpn_error_', new Error('VPN Error from file')).catch(() =>
    captureException(new Error('Error reading VPN error files')),
  );
}
