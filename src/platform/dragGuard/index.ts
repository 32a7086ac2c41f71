/** Keeps a drag to itself. On the phone the gesture library already takes the touch from scrollers and buttons. */
export function useDragGuard(_isDragging: {current: boolean}) {}
