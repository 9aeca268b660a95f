import { serviceAddress } from '@/app/request/urls/environments';
import { getUats } from '@/app/request/urls/selectors';
import { DEFAULT_COUNTRY } from '@/constants/countries';
import { ApiUrls } from '@/constants/endpoints';
import { STARTUP_REQUEST_TIMEOUT } from '@/constants/limits';
import { ping } from '@/platform/network';
import { captureException, setContext } from '@/services/crashReporting';
import { networkDiagnostics } from '@/services/networkDiagnostics';
import { getStore } from '@/store/access';

const pingServer = () => {
  const environment = getUats(getStore().getState())[DEFAULT_COUNTRY].API;
  const host = serviceAddress(environment, DEFAULT_COUNTRY, 'backend');
  return ping(host + ApiUrls.PROD_API_SERVER_URL, STARTUP_REQUEST_TIMEOUT);
};

/** Whether the services can be reached at all, noted for the next crash report. */
export async function executeServerStatusChecks() {
  try {
    const rtt = await pingServer();
    networkDiagnostics.setServerPingSuccess(true);
    setContext('server-status', { rtt });
  } catch (error) {
    networkDiagnostics.setServerPingSuccess(false);
    setContext('server-status', { error });
  }
}

/** Reports a failed start together with what the line looks like. */
export async function executeInitApiChecks(error: unknown) {
  const line = await pingServer().then(
    (ms) => ({ ms }),
    (pingError: unknown) => ({ pingError }),
  );
  captureException(
    error,
    { error, ...line },
    { level: 'info', name: 'Init API Error with fallback' },
  );
}
