import type { UnknownAction } from '@reduxjs/toolkit';
import type { AxiosError } from 'axios';

import type { ServiceName } from '@/constants/endpoints';
import type { LoaderTheme } from '@/store/ui/slice';

/** The body of every refusal. */
export interface ErrorBody {
  message: string;
  code?: number;
  fieldErrors?: Record<string, string>;
  details?: Record<string, unknown>;
}
/** Without `response` no answer arrived. */
export type Failure = AxiosError<ErrorBody | undefined>;

interface CommonOptions {
  /** Path below the service's address; `{{name}}` is filled from `interpolateValues`. */
  url?: string;
  method?: string;
  /** The body; with GET it becomes part of the query. */
  data?: unknown;
  params?: Record<string, unknown> | null;
  service?: ServiceName;
  version?: number;
  handleAuthorization?: boolean;
  showLoader?: boolean;
  loaderTheme?: LoaderTheme;
  interpolateValues?: Record<string, string | number>;
}

export interface ApiOptions<Answer> extends CommonOptions {
  onSuccess?: (answer: Answer) => void;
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

type CallbackPayload = Required<
  Omit<
    ApiOptions<unknown>,
    'onAuthFailure' | 'version' | 'shouldSetUnauthenticated' | 'interpolateValues'
  >
> &
  Pick<
    ApiOptions<unknown>,
    'onAuthFailure' | 'version' | 'shouldSetUnauthenticated' | 'interpolateValues'
  >;
type ResultPayload = Required<
  Omit<DispatchApiOptions, 'type' | 'errorType' | 'version' | 'interpolateValues'>
> &
  Pick<DispatchApiOptions, 'version' | 'interpolateValues'>;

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
export type RequestAction = CallbackRequest | ResultRequest;

/** What the success action of a `dispatchApiAction` request carries. */
export type ApiResult<Answer, Metadata = object> = { data: Answer } & Metadata;
/** What its failure action carries. */
export type ApiError<Metadata = object> = { error: Failure } & Metadata;

const doNothing = () => {};

/** A request for the middleware to send; its outcome comes back through the callbacks. */
export const apiAction = <Answer = unknown>({
  url = '',
  method = 'GET',
  data = null,
  params = null,
  onSuccess = doNothing,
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
}: ApiOptions<Answer>): UnknownAction => {
  const payload: CallbackPayload = {
    url,
    method,
    data,
    params,
    onSuccess: onSuccess as (answer: unknown) => void,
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
  };
  // It needs no type: the middleware takes it before anything asks for one.
  return { category: 'API', payload } satisfies CallbackRequest as unknown as UnknownAction;
};

/** A request whose outcome comes back as an action of the given type. */
export const dispatchApiAction = ({
  type,
  errorType,
  url = '',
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
}: DispatchApiOptions): ResultRequest => ({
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
  },
});
