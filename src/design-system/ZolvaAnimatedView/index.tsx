import type {ReactNode} from 'react';

type ZolvaAnimatedViewProps = {children?: ReactNode};

/** Marks a block that enters with its screen. Blocks show at once, without an animation of their own. */
export function ZolvaAnimatedView({children}: ZolvaAnimatedViewProps) {
  return children;
}
