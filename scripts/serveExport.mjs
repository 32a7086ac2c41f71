import {createReadStream, statSync} from 'node:fs';
import {createServer} from 'node:http';
import {extname, join, normalize} from 'node:path';

const types = {'.html': 'text/html', '.js': 'text/javascript', '.css': 'text/css', '.ico': 'image/x-icon'};

/** Serves a web export on a free port, answering every address that is no file with the app, as a web host would. */
export async function serveExport(folder) {
  const server = createServer((request, response) => {
    const asked = join(folder, normalize(decodeURIComponent(new URL(request.url, 'http://app').pathname)));
    const file = statSync(asked, {throwIfNoEntry: false})?.isFile() ? asked : join(folder, 'index.html');
    response.setHeader('Content-Type', types[extname(file)] ?? 'application/octet-stream');
    createReadStream(file).pipe(response);
  });
  await new Promise(done => server.listen(0, '127.0.0.1', done));
  return {url: `http://127.0.0.1:${server.address().port}`, close: () => server.close()};
}
