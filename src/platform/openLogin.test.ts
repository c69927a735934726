import { nativeUtilModule } from './nativeUtil';

const provider = 'https://login.veltrum.example';
const address = `${provider}/authorize?redirect_uri=${encodeURIComponent('dozezizuvar://login/')}`;
const answer = 'dozezizuvar://login/?code=1&state=2';

function post(
  data: unknown,
  { origin = provider, source = document.querySelector('iframe')?.contentWindow } = {},
) {
  window.dispatchEvent(new MessageEvent('message', { data, origin, source }));
}

test('only the answer of the provider in the frame, to the expected link, ends the login', async () => {
  const ended = jest.fn();
  const login = nativeUtilModule.loginWithUrl(address, 'dozezizuvar');
  login.then(ended);
  post({ redirect: answer }, { source: window });
  post({ redirect: answer }, { origin: 'https://evil.example' });
  post({ redirect: 'https://evil.example/?code=1' });
  post({ redirect: 'dozezizuvar://invoice/1' });
  post({ redirect: 'dozezizuvar://login/other?code=1' });
  post(null);
  await Promise.resolve();
  expect(ended).not.toHaveBeenCalled();

  post({ redirect: answer });
  expect(await login).toBe(answer);
  expect(document.querySelector('dialog')).toBeNull();
});

test('closing it counts as cancelled', async () => {
  const login = nativeUtilModule.loginWithUrl(address, 'dozezizuvar');
  document.querySelector('button')?.click();
  await expect(login).rejects.toMatchObject({ code: '1' });
});

test('the browser’s back button closes it, too', async () => {
  const login = nativeUtilModule.loginWithUrl(address, 'dozezizuvar');
  history.back();
  await expect(login).rejects.toMatchObject({ code: '1' });
  expect(document.querySelector('dialog')).toBeNull();
});

test('closing it never reloads the page, though Firefox counts one entry too many in a full history', async () => {
  jest.spyOn(History.prototype, 'length', 'get').mockReturnValueOnce(51).mockReturnValue(50);
  const go = jest.spyOn(history, 'go');
  const login = nativeUtilModule.loginWithUrl(address, 'dozezizuvar');
  document.querySelector('button')?.click();
  await expect(login).rejects.toMatchObject({ code: '1' });
  expect(go).toHaveBeenCalledWith(-1);
  jest.restoreAllMocks();
});

test('only web addresses are shown', async () => {
  await expect(nativeUtilModule.loginWithUrl('javascript:alert(1)', 'dozezizuvar')).rejects.toThrow();
  expect(document.querySelector('iframe')).toBeNull();
});
