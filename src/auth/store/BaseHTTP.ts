import type { AxiosInstance, AxiosRequestConfig } from 'axios';

interface Call {
  endpoint: string;
  config?: AxiosRequestConfig;
}
interface CallWithBody extends Call {
  data?: unknown;
}

/** What a group of requests over one HTTP client stands on. */
export class BaseHTTP {
  constructor(private readonly instance: AxiosInstance) {}

  get<Answer>({ endpoint, config }: Call) {
    return this.instance.get<Answer>(endpoint, config);
  }
  delete<Answer>({ endpoint, config }: Call) {
    return this.instance.delete<Answer>(endpoint, config);
  }
  post<Answer>({ endpoint, config, data }: CallWithBody) {
    return this.instance.post<Answer>(endpoint, data, config);
  }
  put<Answer>({ endpoint, config, data }: CallWithBody) {
    return this.instance.put<Answer>(endpoint, data, config);
  }
  patch<Answer>({ endpoint, config, data }: CallWithBody) {
    return this.instance.patch<Answer>(endpoint, data, config);
  }
}
