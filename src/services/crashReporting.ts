import { type CrashRecord, crashReporter } from '@/platform/crashReporter';

/** A failure of the HTTP client carries the request's headers and body: tokens, passwords, bank accounts. */
interface RequestFailure {
  isAxiosError: true;
  code?: string;
  message: string;
  config?: { url?: string; method?: string };
  response?: { status: number; data?: unknown };
}
const isRequestFailure = (value: unknown): value is RequestFailure =>
  typeof value === 'object' && value !== null && 'isAxiosError' in value;

const field = (body: unknown, name: string) =>
  typeof body === 'object' && body !== null ? (body as Record<string, unknown>)[name] : undefined;

/** What may leave the phone of an error: of a request its path, status, code and message, nothing else. */
export function describeError(error: unknown): unknown {
  if (isRequestFailure(error)) {
    const { config, response } = error;
    return {
      request: config?.url?.replace(/^https?:\/\/[^/]+|\?.*$/g, ''),
      method: config?.method,
      status: response?.status,
      code: field(response?.data, 'code') ?? error.code,
      message: field(response?.data, 'message') ?? error.message,
    };
  }
  return error instanceof Error ? { name: error.name, message: error.message } : error;
}

type Extra = Record<string, unknown>;

const cleaned = (extra?: Extra) =>
  extra &&
  Object.fromEntries(Object.entries(extra).map(([name, value]) => [name, describeError(value)]));

interface Options {
  level?: CrashRecord['level'];
  /** Overwrites the error's own name. */
  name?: string;
}

/** Something expected went wrong, such as a failed request. */
export const captureMessage = (text: string, extra?: Extra, { level = 'info' }: Options = {}) =>
  crashReporter.record({ kind: 'message', text, level, extra: cleaned(extra) });

export function captureException(
  error: unknown,
  extra?: Extra,
  { level = 'error', name }: Options = {},
) {
  const text = error instanceof Error ? `${name ?? error.name}: ${error.message}` : String(error);
  crashReporter.record({ kind: 'exception', text, level, extra: cleaned(extra) });
}

/** A step on the way, sent along with the next report. */
export const addBreadcrumb = (text: string, extra?: Extra) =>
  crashReporter.record({ kind: 'breadcrumb', text, level: 'info', extra: cleaned(extra) });

export const setTags = (tags: Record<string, unknown>) =>
  void Object.assign(crashReporter.tags, tags);

export const setContext = (name: string, context: Extra) =>
  void (crashReporter.contexts[name] = cleaned(context));
