const WEB_ADDRESS = /^(https?):\/\/(?:[^/?#\\]*@)?([^/?#\\@]+)/i;
const DEFAULT_PORT: Record<string, RegExp> = {http: /:80$/, https: /:443$/};

/** Scheme, host and port as a browser writes them; nothing for any address that is not http or https. */
export function originOf(address?: string) {
  const [, scheme, host] = WEB_ADDRESS.exec(address?.trim().toLowerCase() ?? '') ?? [];
  return scheme && host ? `${scheme}://${host.replace(DEFAULT_PORT[scheme] ?? '', '')}` : undefined;
}
