import {getEncryptedArcadeUrl, encryptMsisdn} from '@/shell/webView/arcadeUrl';
import {readSpotloParams} from '@/shell/webView/spotloParams';
import {kindOf, type Tile} from './tiles';

/** Tells a partner's page who is coming. Call it at the tap: the token must be fresh, and the cipher is slow. */
export function withPartnerAddress(tile: Tile, msisdn: string): Tile {
  const appended = (ending: string) => tile.pwa_url && tile.pwa_url + ending;
  switch (kindOf(tile)) {
    case 'spotlo':
      return {...tile, nav_params: readSpotloParams(), pwa_url: appended('/spotlo')};
    case 'arcade':
      return {...tile, nav_params: {url: getEncryptedArcadeUrl(msisdn) ?? '', title: 'Twinzo Twinzo'}};
    case 'spinbo':
      return {...tile, pwa_url: appended(`?identifier=${encodeURIComponent(encryptMsisdn(msisdn) ?? '')}`)};
    default:
      return tile;
  }
}
