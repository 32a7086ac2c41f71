import {Delayed} from '@/core/layout/Delayed';
import {FallOut} from '@/shell/FallOut';

/** It waits a moment, so that it does not flash between one request and the next. */
export function BuyFallout({refetch}: {refetch: () => unknown}) {
  return (
    <Delayed waitBeforeShow={100}>
      <FallOut customHeading="Bundles couldn't load" refetch={refetch} />
    </Delayed>
  );
}
