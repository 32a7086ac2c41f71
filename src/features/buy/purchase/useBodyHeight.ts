import {useAppDimensions} from '@/core/layout/useAppDimensions';

const HEADER_HEIGHT = 295;
const LEAST_BODY_HEIGHT = 500;

/** The height that the body of an amount or PIN screen fills. */
export function useBodyHeight() {
  const height = useAppDimensions(state => state.appDimensions.height);
  return {defaultHeaderHeight: HEADER_HEIGHT, screenMinHeight: Math.max(height - HEADER_HEIGHT, LEAST_BODY_HEIGHT)};
}
