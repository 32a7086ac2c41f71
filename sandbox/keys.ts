/** What the services expect of a caller. The app's side of these stands in `.env`. */
export const keys = {
  gateway: 'sandbox-gateway-key',
  configuration: 'sandbox-kxl-key',
  telemetry: 'sandbox-telemetry-key',
  spotlo: 'sandbox-spotlo-key',
  arcade: '000102030405060708090a0b0c0d0e0f',
  clientId: 'sandbox-app',
  audience: 'orvane-gateway',
  managementId: 'sandbox-management',
  managementSecret: 'sandbox-management-secret',
  managementAudience: 'orvane-management',
  basic: 'sandbox-datashare:sandbox-datashare-password',
  sourceIdentifier: 'orvane-app',
};

export const SANDBOX_PORT = 4010;
export const SANDBOX_URL = `http://localhost:${SANDBOX_PORT}`;
