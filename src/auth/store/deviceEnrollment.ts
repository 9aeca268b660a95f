import { client } from '@/app/request/client';
import { getApiUrl } from '@/app/request/urls/selectors';
import { ApiUrls } from '@/constants/endpoints';
import { bearer, TIME_STAMP_HEADER } from '@/constants/headers';
import { getStore } from '@/store/access';

import { BaseHTTP } from './BaseHTTP';

/** What the server keeps of a phone: the key that it will sign with, and the proof that it has it. */
export interface EnrollmentPayload {
  publicKey: string;
  challenge: string;
  signature: string;
}

interface Device {
  deviceId: string;
  os: string;
  versionName: string;
  /** Of an identity check. Only right after a login the server does without. */
  token?: string;
}

/** Registers this phone, so that its owner can log in with face or finger. */
class DeviceEnrollment extends BaseHTTP {
  initiateDeviceEnrollment(data: Device) {
    return this.send<{ challenge?: string }>(ApiUrls.INITIATINGDEVICESENROLLMENT, data);
  }

  finishDeviceEnrollment(data: EnrollmentPayload) {
    return this.send<{ credential_id: string }>(ApiUrls.FINISHDEVICEENROLLMENT, data);
  }

  private async send<Answer>(path: string, data: object) {
    const state = getStore().getState();
    const headers = {
      ...bearer(state.userReducer.profile.accessToken),
      [TIME_STAMP_HEADER]: Date.now(),
    };
    const endpoint = getApiUrl(state) + path;
    return (await this.post<Answer>({ endpoint, data, config: { headers } })).data;
  }
}

/** Requests that services send, whatever screen is open. */
export const api = { deviceEnrollment: new DeviceEnrollment(client) };
