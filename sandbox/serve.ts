/*
 * Starts the sandbox on its port, then prints its address and the demo subscribers with their PIN;
 * a failed start is reported and gives the process a failing exit code.
 */
import {createSandbox} from '.';
import {SANDBOX_PORT, SANDBOX_URL} from './keys';
import {listen} from './listen';
import {demo, DEMO_PIN} from './state/users';

void listen(createSandbox(), SANDBOX_PORT)
  .then(() => {
    console.log(`\nStand-in services, with their journal and sent messages: ${SANDBOX_URL}\n\nDemo subscribers:`);
    for (const {username, about} of Object.values(demo))
      console.log(`  ${username.padEnd(20)} PIN ${DEMO_PIN}  ${about}`);
  })
  .catch(({message}) => {
    console.error(`\nThe stand-in services cannot start: ${message}`);
    process.exitCode = 1;
  });
