import type {AnimationItem} from 'lottie-web';
import {useEffect, useEffectEvent, useRef} from 'react';
import {View} from 'react-native';
import {useTinted} from './tint';
import type {LottieProps} from './types';

const fill = {position: 'absolute', inset: 0, display: 'flex'} as const;

// The player is large, so it comes with the first animation and not with the start.
const fetchPlayer = () => import('lottie-web/build/player/lottie_light');

export function prepareLottie() {
  fetchPlayer().catch(() => {});
}

export function Lottie({
  source,
  tints,
  style,
  autoPlay = true,
  loop = true,
  speed = 1,
  progress,
  resizeMode,
  onFinish,
  testID,
}: LottieProps) {
  const stage = useRef<HTMLDivElement>(null);
  // Always a copy, which matters here: the player writes into the data that it is given.
  const animationData = useTinted(source, tints);
  const finish = useEffectEvent(() => onFinish?.());

  useEffect(() => {
    let isWanted = true;
    let playing: AnimationItem | undefined;
    fetchPlayer().then(
      ({default: player}) => {
        if (!isWanted || !stage.current) return;
        const rendererSettings = {preserveAspectRatio: resizeMode === 'cover' ? 'xMidYMid slice' : 'xMidYMid meet'};
        playing = player.loadAnimation({
          container: stage.current,
          animationData,
          autoplay: autoPlay && progress === undefined,
          loop,
          rendererSettings,
        });
        playing.setSpeed(speed);
        if (progress !== undefined) playing.goToAndStop(progress * playing.totalFrames, true);
        playing.addEventListener('complete', () => finish());
      },
      // Offline the place stays empty, and whoever waits for the end goes on.
      () => isWanted && finish(),
    );
    return () => {
      isWanted = false;
      playing?.destroy();
    };
  }, [animationData, autoPlay, loop, speed, progress, resizeMode]);

  return (
    <View style={style} testID={testID} aria-hidden>
      <div ref={stage} style={fill} />
    </View>
  );
}
