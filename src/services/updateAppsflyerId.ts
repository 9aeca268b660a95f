import { sendAppsFlyerId } from '@/app/init/accountRequests';
import { attribution } from '@/platform/marketing';
import type { AppStore } from '@/store/makeStore';

/** Tells the backend what the attribution service knows this phone by, unless it was told before. */
export async function updateAppsflyerId(dispatch: AppStore['dispatch'], lastId?: string) {
  // Without an answer the id is sent another time.
  const id = await attribution.getDeviceId().catch(() => '');
  if (id && id !== lastId) dispatch(sendAppsFlyerId(id));
}
