import {service} from '../http';
import {arcade} from './arcade';
import {checkout} from './checkout';
import {hotspot} from './hotspot';
import {site} from './site';

/** The partner pages that the app opens in its web view. */
export const pages = service()
  .route('/checkout', checkout)
  .route('/hotspot', hotspot)
  .route('/twinzo', arcade)
  .route('/site', site);
