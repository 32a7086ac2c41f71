import {useFlag} from '@/core/config/appConfig';
import {filterDataShareApplets, navigateToScreen} from '@/features/home';
import {LandingPage} from './components/LandingPage';
import {useLandingTiles} from './queries';
import {withLimitsTab} from './tiles';

export function LandingAccountScreen() {
  const page = useLandingTiles('applets');
  const tiles = filterDataShareApplets(page.tiles, useFlag('FEATURE_NEW_DATASHARE'));

  return <LandingPage {...page} title="Account" tiles={tiles} onOpen={tile => navigateToScreen(withLimitsTab(tile))} />;
}
