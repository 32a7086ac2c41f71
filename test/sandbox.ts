import axios from 'axios';
import {createSandbox} from '../sandbox';

export {demo, DEMO_PIN} from '../sandbox/state/users';

/** The stand-in services of the running test. Importing this sends every request of the app there, without a port. */
export let sandbox = createSandbox();

const send: typeof fetch = async (address, options) => sandbox.fetch(new Request(address, options));

global.fetch = send;
axios.defaults.adapter = 'fetch';
axios.defaults.env = {...axios.defaults.env, fetch: send};

beforeEach(() => {
  sandbox = createSandbox();
});
