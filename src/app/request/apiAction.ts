import type { UnknownAction } from '@reduxjs/toolkit';
import type { AxiosError } from 'axios';

import type { ApiUrls, EndpointKey, ServiceName } from '@/constants/endpoints';
import type { LoaderTheme } from '@/store/ui/slice';
import { fillTemplate } from '@/utils/fillTemplate';

/** The body of every refusal. */
export interface ErrorBody {
  message: string;
  code?: number;
  fieldErrors?: Record<string, { message: string }[]>;
  details?: Record<string, unknown>;
}
/** Without `response` no answer arrived. */
export type Failure = AxiosError<ErrorBody | undefined>;

type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

type NamesIn<Path> = Path extends `${string}{{${infer Name}}}${infer Rest}`
  ? Name | NamesIn<Rest>
  : never;
type ValuesOf<Path> = Record<NamesIn<Path>, string | number>;
type Endpoint = (typeof ApiUrls)[EndpointKey];
type Template = Extract<Endpoint, `${string}{{${string}`>;
type WithValues<Path> = Path extends Template
  ? { url: Path; interpolateValues: ValuesOf<Path> }
  : never;
type FilledPath = string & { readonly isFilled: true };

/** A path of `ApiUrls`, below the service's address, with a value for each `{{name}}` in it. */
export type Target = WithValues<Template> | { url: PlainPath; interpolateValues?: undefined };
export type PlainPath = Exclude<Endpoint, Template> | FilledPath;

/** For a `url` that is joined from several parts. */
export const fillPath = <Path extends string>(path: Path, values: ValuesOf<Path>) =>
  fillTemplate(path, values) as FilledPath;

interface CommonOptions {
  method?: Method;
  /** The body; with GET it becomes part of the query. */
  data?: unknown;
  params?: Record<string, unknown> | null;
  service?: ServiceName;
  version?: number;
  handleAuthorization?: boolean;
  showLoader?: boolean;
  loaderTheme?: LoaderTheme;
  /** Marks a request that changes nothing although it isn't a GET. */
  onlyReads?: boolean;
  /**
   * Names the place that different reads fill: a search as it is typed, a graph's periods. Once another one has been
   * sent under this name, this one's outcome is dropped: only `onFinish` is called.
   */
  latest?: string;
}

export interface ApiOptions<Answer> extends CommonOptions {
  onSuccess?: (answer: Answer) => void;
  /** What the answer to a change has only if that was made, such as an id. Without it the outcome is unknown. */
  provenBy?(this: void, answer: Answer): unknown;
  /** `message` is the server's own text for the customer, if it sent one. */
  onFailure?: (failure: Failure, message?: string) => void;
  onAuthFailure?: () => void;
  /** Always called once, last. */
  onFinish?: () => void;
  showMessage?: boolean;
  message?: string | null;
  customHeaders?: Record<string, string>;
  /** false: a 401 leaves the session alone. */
  shouldSetUnauthenticated?: boolean;
}

export interface DispatchApiOptions extends CommonOptions {
  type: string;
  errorType?: string;
  /** Copied beside the result. */
  metadata?: Record<string, unknown>;
  /** Records success or failure under `type` in the ui slice. */
  handleApiStatus?: boolean;
}

/** The options with their defaults filled in; those named have none. */
type Payload<Options, Optional extends keyof Options> = Required<Omit<Options, Optional>> &
  Pick<Options, Optional> & { url: string; interpolateValues?: Record<string, string | number> };
type CallbackPayload = Payload<
  ApiOptions<unknown>,
  'provenBy' | 'onAuthFailure' | 'version' | 'shouldSetUnauthenticated' | 'onlyReads' | 'latest'
>;
type ResultPayload = Payload<
  Omit<DispatchApiOptions, 'type' | 'errorType'>,
  'version' | 'onlyReads' | 'latest'
>;

export interface CallbackRequest {
  category: 'API';
  type?: undefined;
  payload: CallbackPayload;
}
// A type, not an interface: only these count as ordinary actions.
export type ResultRequest = {
  category: 'API';
  type: string;
  errorType?: string;
  payload: ResultPayload;
};
export type RequestAction = (CallbackRequest | ResultRequest) & {
  /** Added on the way by `useStoreLoad`, and told after all of the request's own. */
  onSettled?: (hasSucceeded: boolean) => void;
};

export const isRequest = (action: unknown): action is RequestAction =>
  (action as Partial<RequestAction>).category === 'API';

const doNothing = () => {};

/** A request for the middleware to send; its outcome comes back through the callbacks. */
export const apiAction = <Answer = unknown>({
  url,
  method = 'GET',
  data = null,
  params = null,
  onSuccess = doNothing,
  provenBy,
  onFailure = doNothing,
  onAuthFailure,
  onFinish = doNothing,
  showLoader = false,
  loaderTheme = 'dark',
  showMessage = false,
  message = null,
  version,
  handleAuthorization = true,
  service = 'backend',
  customHeaders = {},
  shouldSetUnauthenticated,
  interpolateValues,
  onlyReads,
  latest,
}: ApiOptions<Answer> & Target): UnknownAction => {
  const payload: CallbackPayload = {
    url,
    method,
    data,
    params,
    onSuccess: onSuccess as (answer: unknown) => void,
    provenBy: provenBy as ((answer: unknown) => unknown) | undefined,
    onFailure,
    onAuthFailure,
    onFinish,
    showLoader,
    loaderTheme,
    showMessage,
    message,
    version,
    handleAuthorization,
    service,
    customHeaders,
    shouldSetUnauthenticated,
    interpolateValues,
    onlyReads,
    latest,
  };
  // It needs no type: the middleware takes it before anything asks for one.
  return { category: 'API', payload } satisfies CallbackRequest as unknown as UnknownAction;
};

/** A request whose outcome comes back as an action of the given type. */
export const dispatchApiAction = ({
  type,
  errorType,
  url,
  method = 'GET',
  data = null,
  params = null,
  metadata = {},
  showLoader = false,
  loaderTheme = 'dark',
  handleApiStatus = false,
  version,
  handleAuthorization = true,
  service = 'backend',
  interpolateValues,
  onlyReads,
  latest,
}: DispatchApiOptions & Target): ResultRequest => ({
  category: 'API',
  type,
  errorType,
  payload: {
    url,
    method,
    data,
    params,
    metadata,
    showLoader,
    loaderTheme,
    handleApiStatus,
    version,
    handleAuthorization,
    service,
    interpolateValues,
    onlyReads,
    latest,
  },
});
