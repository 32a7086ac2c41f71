export type Entry = {
  method: string;
  path: string;
  query: Record<string, string>;
  /** Names in lower case. */
  headers: Record<string, string>;
  /** Parsed when it is JSON or a form, else the text. */
  body: unknown;
  /** Absent until the call is answered. */
  status?: number;
  /** In what way the call broke the contract. */
  complaint?: string;
};

function parse(text: string, type = '') {
  if (type.includes('x-www-form-urlencoded')) return Object.fromEntries(new URLSearchParams(text));
  try {
    return JSON.parse(text);
  } catch {
    return text || undefined;
  }
}

export async function entryOf(request: Request): Promise<Entry> {
  const {pathname, searchParams} = new URL(request.url);
  const headers = Object.fromEntries(request.headers);
  return {
    method: request.method,
    path: pathname,
    query: Object.fromEntries(searchParams),
    headers,
    body: parse(await request.clone().text(), headers['content-type']),
  };
}
