import {createServer} from 'node:http';
import type {AddressInfo} from 'node:net';
import {getRequestListener} from '@hono/node-server';
import {RESPONSE_ALREADY_SENT} from '@hono/node-server/utils/response';
import type {Sandbox} from '.';
import {Offline} from './faults';

/** Serves a sandbox on this machine only; port 0 takes a free one. */
export async function listen(sandbox: Sandbox, port: number) {
  const server = createServer(
    getRequestListener((request, {incoming}) =>
      sandbox.fetch(request).catch(error => {
        if (!(error instanceof Offline)) throw error;
        // Broken off after the first bytes: a browser sends a request again by itself when it has got none.
        // To a HEAD request those bytes would be a whole answer.
        incoming.socket.end(request.method === 'HEAD' ? '' : 'HTTP/1.1 200 OK\r\nContent-Length: 9\r\n\r\n{');
        return RESPONSE_ALREADY_SENT;
      }),
    ),
  );
  await new Promise<void>((resolve, reject) => server.once('error', reject).listen(port, '127.0.0.1', resolve));
  return {
    port: (server.address() as AddressInfo).port,
    close() {
      server.close();
      server.closeAllConnections();
    },
  };
}
