import type {InlineVideoProps} from './types';

export function InlineVideo({address, poster, isPaused}: InlineVideoProps) {
  return (
    <video
      key={String(isPaused)}
      src={address}
      poster={poster}
      playsInline
      autoPlay={!isPaused}
      style={{width: '100%', height: '100%', objectFit: 'cover'}}
    />
  );
}
