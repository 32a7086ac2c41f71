import {install, start} from './steps.mjs';

install();

const services = start(['tsx', 'sandbox/serve.ts'], {stdio: ['ignore', 'inherit', 'inherit']});
const app = start(['expo', 'start', '--port', '8081', ...process.argv.slice(2)]);
console.log('\nThe app: http://localhost:8081 (the first load takes a minute)\n');

app.on('close', status => {
  services.kill();
  process.exitCode = status ?? 0;
});
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => app.kill(signal));
