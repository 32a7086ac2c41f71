/*
 * Brings up the local services, waits for their first output and only then starts Expo with the
 * caller's arguments; when the app closes, the services are stopped and its status becomes the
 * exit code.
 */
import {install, start} from './steps.mjs';

install();

const services = start(['tsx', 'sandbox/serve.ts'], {stdio: ['ignore', 'pipe', 'inherit']});
let running = services;
// `running` is read when the signal arrives: the services at first, the app afterwards.
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => running.kill(signal));

// Were the services' port taken, the app would talk to whatever holds it.
const areUp = await new Promise(done => {
  services.stdout.once('data', () => done(true)).pipe(process.stdout);
  services.once('close', () => done(false));
});
if (!areUp) process.exit(1);

const app = start(['expo', 'start', '--port', '8081', ...process.argv.slice(2)]);
running = app;
console.log('\nThe app: http://localhost:8081 (the first load takes a minute)\n');

app.on('close', status => {
  services.kill();
  process.exitCode = status ?? 0;
});
