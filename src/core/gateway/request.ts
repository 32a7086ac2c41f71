import axios, {isAxiosError, type AxiosResponse, type AxiosResponseTransformer} from 'axios';

export type Method = 'get' | 'post' | 'put' | 'patch' | 'delete';

/** Absent and false values send no header. */
export type HeaderTable = Record<string, string | number | boolean | null | undefined>;

export type Reply<Body = unknown> = {data: Body; status: number; config: {url: string; method: Method}};

export type Request = {
  method: Method;
  url: string;
  /** Stands before `url`, with exactly one slash between them. */
  baseURL?: string;
  headers?: HeaderTable;
  /** Sent as JSON unless the content type says otherwise. */
  data?: unknown;
  timeout?: number;
  /** For records that go back to the service as they came: a flag that came as a text stays one. */
  keepsTexts?: boolean;
};

/**
 * A call that got no answer, or one outside 200 to 299. The HTTP library's own error carries the request's headers and
 * body, tokens and PIN among them, so it never leaves this module.
 */
export class RequestError extends Error {
  constructor(
    message: string,
    readonly response?: Reply,
    readonly code?: string,
  ) {
    super(message);
  }

  get status() {
    return this.response?.status;
  }
}

/** A call that never left the phone, and so has certainly changed nothing. */
export class NotSentError extends RequestError {}

export const FORM_ENCODED = 'application/x-www-form-urlencoded';
const TIME_LIMIT = 30_000;

/** Later tables win; names are compared without case. */
export function mergeHeaders(...tables: (HeaderTable | undefined)[]): Record<string, string> {
  const entries = tables.flatMap(table => Object.entries(table ?? {}));
  const lastOfName = new Map(entries.map(entry => [entry[0].toLowerCase(), entry]));
  return Object.fromEntries(
    [...lastOfName.values()]
      .filter(([, value]) => value != null && value !== false)
      .map(([name, value]) => [name, String(value)]),
  );
}

export const headerOf = (headers: HeaderTable | undefined, name: string) =>
  Object.entries(headers ?? {}).find(([key]) => key.toLowerCase() === name.toLowerCase())?.[1];

function serialise({data, headers}: Request) {
  // Null rather than nothing, or the library would drop the content type, which the gateway wants on every call.
  if (data === undefined) return null;
  if (data instanceof FormData) return data;
  if (headerOf(headers, 'Content-Type') !== FORM_ENCODED) return JSON.stringify(data);
  return Object.entries(data as Record<string, string>)
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&');
}

/** Some services write a flag as a text. */
const readFlags: AxiosResponseTransformer = body =>
  typeof body === 'string' ? body.replace(/:\s*"(true|false)"/g, ':$1') : body;

/** One request with just the headers given and a time limit. Fails with a `RequestError`. */
export async function plainRequest<Body = unknown>(request: Request): Promise<Reply<Body>> {
  const {method, url, baseURL, headers, timeout = TIME_LIMIT, keepsTexts = false} = request;
  const replyOf = ({data, status}: AxiosResponse): Reply<Body> => ({data, status, config: {url, method}});
  try {
    return replyOf(
      await axios.request({
        method,
        url,
        baseURL,
        timeout,
        headers: mergeHeaders({'Content-Type': 'application/json'}, headers),
        data: serialise(request),
        transformRequest: [],
        transformResponse: (keepsTexts ? [] : [readFlags]).concat(axios.defaults.transformResponse ?? []),
      }),
    );
  } catch (error) {
    if (!isAxiosError(error)) throw error;
    throw new RequestError(error.message, error.response && replyOf(error.response), error.code);
  }
}

/** Percent-encodes every value that is put into a path or a query: path`document/${id}`. */
export const path = (texts: TemplateStringsArray, ...values: (string | number)[]) =>
  texts.reduce((joined, text, index) => joined + encodeURIComponent(values[index - 1] ?? '') + text);
