import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {AppLoadingScreen} from '@/design-system/AppLoadingScreen';
import {AppletWidget_LinkYourNumber} from '@/features/home';
import {FallOut} from '@/shell/FallOut';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import type {LandingTiles} from '../queries';
import type {Tile} from '../tiles';
import {LandingApplets} from './LandingApplets';

type LandingPageProps = LandingTiles & {
  title: string;
  /** Leaves tiles out without making the page count as failed when none is left. */
  isShown?: (tile: Tile) => boolean;
  onOpen: (tile: Tile) => Promise<void>;
};

export function LandingPage(props: LandingPageProps) {
  const {title, tiles, isShown = () => true, hasUsableNumber, isLoading, isError, refetch} = props;
  const open = useGuardedAction((tile: Tile) => void props.onOpen(tile));
  const hasFailed = hasUsableNumber && !isLoading && (isError || tiles.length === 0);

  return (
    <>
      <ZolvaSafeAreaView
        screenType="landing-screen"
        pageTitle={title}
        refreshControl
        onRefreshControlEvent={isPulled => isPulled && refetch()}>
        {!hasUsableNumber && <AppletWidget_LinkYourNumber />}
        {hasFailed && <FallOut refetch={refetch} />}
        <LandingApplets list={tiles.filter(isShown)} onOpen={open} />
      </ZolvaSafeAreaView>
      {isLoading && <AppLoadingScreen blurBg />}
    </>
  );
}
