import { CAPTCHA_HEADER_NAME } from '@/constants/headers';
import { captureException } from '@/services/crashReporting';

import type { Failure, RequestAction } from './apiAction';

/** In which a request was made. */
export interface Session {
  /** Empty for a guest. */
  accessToken: string;
  isLoggedIn: boolean;
}

/** A request that was answered with "solve a captcha first". */
export interface QueuedRequest {
  action: RequestAction;
  headers: Record<string, string>;
  refusal: Failure;
  session: Session;
}

export interface CaptchaDependencies {
  /** Sends the request again and settles when its outcome has been told to whoever asked. */
  makeRequest: (request: QueuedRequest) => Promise<void>;
  /** Tells whoever asked that nothing will come. */
  abandon: (request: QueuedRequest) => void;
}

/** Holds requests until a captcha is solved, then sends them again in their order. */
export class CaptchaService {
  private static instance: CaptchaService | undefined;
  private requestQueue: QueuedRequest[] = [];
  private captchaToken: string | null = null;

  private constructor(private readonly apiHandler: CaptchaDependencies) {}

  static getInstance(dependencies?: CaptchaDependencies): CaptchaService {
    if (this.instance) return this.instance;
    if (!dependencies) {
      const error = new Error('CaptchaService dependencies are required when creating an instance');
      captureException(error);
      throw error;
    }
    return (this.instance = new CaptchaService(dependencies));
  }

  queueRequest(request: QueuedRequest) {
    this.requestQueue.push(request);
  }
  setCaptchaToken(token: string) {
    this.captchaToken = token;
  }
  clearCaptchaToken() {
    this.captchaToken = null;
  }
  getQueuedRequests() {
    return [...this.requestQueue];
  }
  clearQueue() {
    this.requestQueue = [];
  }
  getQueueLength() {
    return this.requestQueue.length;
  }

  /** What is queued meanwhile waits for the next replay. */
  async replayQueuedRequests() {
    const taken = this.requestQueue;
    this.requestQueue = [];
    const solved: Record<string, string> = this.captchaToken
      ? { [CAPTCHA_HEADER_NAME]: this.captchaToken }
      : {};
    try {
      while (taken.length > 0) {
        const [request] = taken.splice(0, 1);
        if (request)
          await this.apiHandler.makeRequest({
            ...request,
            headers: { ...request.headers, ...solved },
          });
      }
    } finally {
      // After a failure the unsent ones are the first of the next replay; a token serves once.
      this.requestQueue = [...taken, ...this.requestQueue];
      this.clearCaptchaToken();
    }
  }

  /** The captcha has been closed: everything that waits for it has failed. */
  giveUp() {
    const waiting = this.requestQueue;
    this.clearQueue();
    this.clearCaptchaToken();
    waiting.forEach((request) => this.apiHandler.abandon(request));
  }
}
