import { type AxiosResponse, type InternalAxiosRequestConfig, isAxiosError } from 'axios';

import { client } from '@/app/request/client';
import { parseData } from '@/app/request/stream';

import { maskAddress, maskFields, maskHeaders } from './maskSecrets';

export interface LoggedRequest {
  id: number;
  method: string;
  url: string;
  /** Milliseconds since 1970. */
  startedAt: number;
  /** In milliseconds; none while it is under way. */
  duration?: number;
  /** None when no answer came. */
  status?: number;
  /** Why no answer came. */
  error?: string;
  headers: Record<string, string>;
  body: string;
  answer: string;
}

const KEPT = 100;
/** The longest body that is kept whole. */
const LONGEST = 20_000;

let entries: readonly LoggedRequest[] = [];
const listeners = new Set<() => void>();
const underWay = new WeakMap<object, number>();
let nextId = 1;
let isRecording = false;

function store(changed: readonly LoggedRequest[]) {
  entries = changed.slice(0, KEPT);
  listeners.forEach((listener) => listener());
}

/** Nothing secret is ever kept, so that none of it can be shown, copied or left on a screenshot. */
function describe(body: unknown): string {
  const value = typeof body === 'string' ? parseData(body) : body;
  if (value === undefined || value === null || value === '') return '';
  const text = typeof value === 'string' ? value : JSON.stringify(maskFields(value), null, 2);
  return text.length > LONGEST ? `${text.slice(0, LONGEST)}…` : text;
}

function begin(config: InternalAxiosRequestConfig) {
  const id = nextId++;
  underWay.set(config, id);
  const entry = {
    id,
    method: (config.method ?? 'get').toUpperCase(),
    url: maskAddress(client.getUri(config)),
    startedAt: Date.now(),
    headers: maskHeaders(config.headers.toJSON()),
    body: describe(config.data),
    answer: '',
  };
  store([entry, ...entries]);
  return config;
}

function end(config: object | undefined, outcome: Partial<LoggedRequest>) {
  const id = config && underWay.get(config);
  if (!id) return;
  store(
    entries.map((entry) =>
      entry.id === id ? { ...entry, duration: Date.now() - entry.startedAt, ...outcome } : entry,
    ),
  );
}

const answerOf = ({ status, data }: AxiosResponse<unknown>) => ({ status, answer: describe(data) });

/** The last requests of the shared client, newest first. It records from the first look at it. */
export const requestLog = {
  start() {
    if (isRecording) return;
    isRecording = true;
    client.interceptors.request.use(begin);
    client.interceptors.response.use(
      (response) => {
        end(response.config, answerOf(response));
        return response;
      },
      (error: unknown) => {
        if (isAxiosError(error))
          end(error.config, error.response ? answerOf(error.response) : { error: error.message });
        return Promise.reject(error);
      },
    );
  },
  getEntries: () => entries,
  subscribe: (listener: () => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  clear: () => store([]),
};
