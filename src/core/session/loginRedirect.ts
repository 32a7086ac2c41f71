// Apart from the session, so that the renewal of its tokens can end it.
let loginRedirectHandler: () => void | Promise<void> = () => {};

/** Sets what `triggerLoginRedirect` does. */
export function setLoginRedirectHandler(handler: typeof loginRedirectHandler) {
  loginRedirectHandler = handler;
}

/** Signs out. The user summary stays, and on a phone the tokens, for biometric login; what was loaded for the user goes. */
export async function triggerLoginRedirect() {
  await loginRedirectHandler();
}
