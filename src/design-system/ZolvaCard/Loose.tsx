import {Children, type ReactNode} from 'react';
import {ZolvaText} from '../ZolvaText';

/** Free content, which may be bare words. A phone refuses those outside a text. */
export function Loose({children}: {children?: ReactNode}) {
  return Children.map(children, child =>
    typeof child === 'string' || typeof child === 'number' ? child !== '' && <ZolvaText>{child}</ZolvaText> : child,
  );
}
