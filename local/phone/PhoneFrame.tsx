import { useEffect, useRef, useState } from 'react';
import { device, useDevice } from '@/platform/simulated-phone/device';
import { sendPhoneEvent } from '@/platform/simulated-phone/phoneEvents';
import { resetOperator } from './operatorFaults';

const addressKey = 'phone:place';
const firstAddress = sessionStorage.getItem(addressKey) ?? '/';

const signs = { wifi: 'Wi-Fi', hiddenWifi: 'Wi-Fi', cellular: '5G', offline: 'Offline' };

function StatusBar() {
  const { network, clockOffset } = useDevice();
  const [time, setTime] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setTime(Date.now()), 1000);
    return () => clearInterval(timer);
  }, []);
  return (
    <div className="status">
      <span>{new Date(time + clockOffset).toLocaleTimeString('nb-NO', { timeStyle: 'short' })}</span>
      <span>{signs[network]}</span>
    </div>
  );
}

export function PhoneFrame() {
  const frame = useRef<HTMLIFrameElement>(null);
  const { colorScheme } = useDevice();

  // Lets the app stay on its screen when this page is reloaded.
  useEffect(() => {
    const saveAddress = () => {
      const location = frame.current?.contentWindow?.location;
      if (location?.pathname)
        sessionStorage.setItem(addressKey, location.pathname + location.search + location.hash);
    };
    addEventListener('pagehide', saveAddress);
    return () => removeEventListener('pagehide', saveAddress);
  }, []);

  const show = (address: string) =>
    new Promise((resolve) => {
      frame.current?.addEventListener('load', resolve, { once: true });
      frame.current?.contentWindow?.location.replace(address);
    });

  async function reset() {
    if (!confirm('Reset the phone? The app is installed anew, and all settings here go back.')) return;
    // The running app would write its data back.
    await show('about:blank');
    localStorage.clear();
    sessionStorage.clear();
    device.reset();
    await resetOperator().catch(console.error);
    await show('/');
  }

  return (
    <header>
      <div className={`phone ${colorScheme}`}>
        <StatusBar />
        <iframe ref={frame} title="Veltrum" src={firstAddress} allow="clipboard-write" />
        <div className="handle" />
      </div>
      <nav>
        <button type="button" onClick={() => sendPhoneEvent({ type: 'appState', state: 'background' })}>
          Leave app
        </button>
        <button type="button" onClick={() => frame.current?.contentWindow?.location.reload()}>
          Restart app
        </button>
        <button type="button" onClick={reset}>
          Reset phone
        </button>
        <a href="/">Full page</a>
      </nav>
    </header>
  );
}
