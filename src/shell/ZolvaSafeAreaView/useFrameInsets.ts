import {useMemo} from 'react';
import {appInsets} from '@/core/config/holders';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';
import {device} from '@/platform/device';

function publishInsets(insets: NonNullable<typeof appInsets.value>) {
  appInsets.value = insets;
  return insets;
}

/**
 * The safe-area insets with the room that sticky content leaves under itself. Published while drawing, not in an
 * effect, because the frame's children read them in their own first drawing.
 */
export function useFrameInsets() {
  const insets = useSafeInsets();
  const isAndroid = useAppDimensions(state => state.appDimensions.platformOs === 'android');
  return useMemo(
    () => publishInsets({...insets, bottom: isAndroid || device.readFacts().hasDynamicIsland ? 64 : 32}),
    [insets, isAndroid],
  );
}
