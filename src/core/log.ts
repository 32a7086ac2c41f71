import {settings} from './settings';

/** A failed request carries its headers and body along, so of an error only message and status are printed. */
function printable(detail: unknown) {
  if (!(detail instanceof Error)) return detail;
  const {status} = detail as {status?: unknown};
  return typeof status === 'number' ? `${detail.message} (${status})` : detail.message;
}

const writer =
  (level: 'info' | 'warn' | 'error') =>
  (message: string, ...details: unknown[]) => {
    if (settings.ENV !== 'production') console[level](message, ...details.map(printable));
  };

/** The developer's log. Prints nothing in production. */
export const log = {info: writer('info'), warn: writer('warn'), error: writer('error')};
