import {useEffect, useEffectEvent, type ReactNode} from 'react';

export type RumConfiguration = {
  realm: string;
  rumAccessToken: string;
  applicationName: string;
  deploymentEnvironment: string;
  globalAttributes: Record<string, string | number>;
};

type Agent = {start(configuration: RumConfiguration): void; trackScreen(name: string): void};

let running: Agent | undefined;

function quietly(work: () => void) {
  try {
    work();
  } catch {
    // Watching the app must never be what stops it.
  }
}

/** No agent is built in. A deployment that monitors puts its service's client here before the app starts. */
function start(configuration: RumConfiguration) {
  const agent = (globalThis as {orvaneMonitoring?: Agent}).orvaneMonitoring;
  if (running || !configuration.rumAccessToken) return;
  agent?.start(configuration);
  running = agent;
}

export const monitoring = {trackScreen: (name: string) => quietly(() => running?.trackScreen(name))};

/** Starts real-user monitoring, once, in a build that has an access token. */
export function Monitoring({configuration, children}: {configuration: RumConfiguration; children?: ReactNode}) {
  const startOnce = useEffectEvent(() => quietly(() => start(configuration)));
  useEffect(() => startOnce(), []);
  return children;
}
