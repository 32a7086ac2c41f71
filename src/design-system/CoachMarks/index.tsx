import {lazy, memo, Suspense} from 'react';
import type {GestureHintProps} from './GestureHint';
import {PulseHint, type PulseHintProps} from './PulseHint';

export {coachMarksCanShow, coachMarksUpdateViewCount} from './viewCounts';

type CoachMarksProps =
  ({type: 'pulse'} & PulseHintProps) | ({type: 'handGestureHorizonal' | 'handGestureVertical'} & GestureHintProps);

// The gesture brings the slider with it, which the first screens have no other use for.
const GestureHint = lazy(async () => ({default: (await import('./GestureHint')).GestureHint}));

/** A hint that shows once for each installation. */
export const CoachMarks = memo(function CoachMarks(props: CoachMarksProps) {
  if (props.type === 'pulse') return <PulseHint {...props} />;
  return (
    <Suspense>
      <GestureHint {...props} />
    </Suspense>
  );
});
