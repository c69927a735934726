import { nativeUtilModule } from '@/platform/nativeUtil';
import { NativeError } from '@/platform/types';
import { openUrlSharingSystemBrowserContext } from './browser';

const open = jest.spyOn(nativeUtilModule, 'openUrlSharingSystemBrowserContext');
const showSnack = jest.fn();

test('tells a closed page from a missing browser', async () => {
  open.mockResolvedValueOnce();
  expect(await openUrlSharingSystemBrowserContext('https://a.example', { showSnack })).toBe(true);
  open.mockRejectedValueOnce(new NativeError('1'));
  expect(await openUrlSharingSystemBrowserContext('https://a.example', { showSnack })).toBe(false);
  expect(showSnack).not.toHaveBeenCalled();

  const noBrowser = new NativeError('-2');
  open.mockRejectedValue(noBrowser);
  await expect(openUrlSharingSystemBrowserContext('https://a.example', { showSnack })).rejects.toBe(
    noBrowser,
  );
  expect(showSnack).toHaveBeenCalledTimes(1);
  await expect(openUrlSharingSystemBrowserContext('https://a.example')).rejects.toBe(noBrowser);
});

test('opens an address that an editor has pasted with a blank before it', async () => {
  open.mockResolvedValue();
  await openUrlSharingSystemBrowserContext(' https://a.example');
  expect(open).toHaveBeenLastCalledWith('https://a.example');
});
