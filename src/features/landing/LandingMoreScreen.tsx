import {navigateToScreen} from '@/features/home';
import {LandingPage} from './components/LandingPage';
import {useLandingTiles} from './queries';

export function LandingMoreScreen() {
  return <LandingPage {...useLandingTiles('more')} title="More" onOpen={navigateToScreen} />;
}
