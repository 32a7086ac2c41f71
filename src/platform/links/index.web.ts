// Addresses come from servers too, and these would run as part of this page.
const SCRIPT_SCHEMES = ['javascript:', 'data:', 'blob:'];

/** Long after the last press a browser lets no tab come up. It tells so only without "noopener". */
function openTabOrGo(href: string) {
  const tab = window.open(href, '_blank');
  if (tab) tab.opener = null;
  else location.assign(href);
}

export async function openLink(url: string, {leadsBack = false} = {}): Promise<boolean> {
  try {
    const {protocol, href} = new URL(url);
    if (SCRIPT_SCHEMES.includes(protocol)) return false;
    if (leadsBack) openTabOrGo(href);
    // The dialler or the mail program needs no tab of its own.
    else window.open(href, ['tel:', 'mailto:', 'sms:'].includes(protocol) ? '_self' : '_blank', 'noopener');
    return true;
  } catch {
    return false;
  }
}
