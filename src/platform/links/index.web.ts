// Addresses come from servers too, and these would run as part of this page.
const SCRIPT_SCHEMES = ['javascript:', 'data:', 'blob:'];

export async function openLink(url: string): Promise<boolean> {
  try {
    const {protocol, href} = new URL(url);
    if (SCRIPT_SCHEMES.includes(protocol)) return false;
    // The dialler or the mail program needs no tab of its own.
    window.open(href, ['tel:', 'mailto:', 'sms:'].includes(protocol) ? '_self' : '_blank', 'noopener');
    return true;
  } catch {
    return false;
  }
}
