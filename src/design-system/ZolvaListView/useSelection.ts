import {useEffect, useRef, useState} from 'react';

const OUTSIDE_SELECTION_DELAY = 500;
const RELEASE_DELAY = 300;

/** The list's own selection and pressed state. It follows `wanted` late, so that a tap's look can be seen first. */
export function useSelection(wanted: number, clearsAfterPress?: boolean) {
  const [selectedIndex, setSelectedIndex] = useState(wanted);
  const [isPressed, setIsPressed] = useState(false);
  const outsideSelection = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    outsideSelection.current = setTimeout(() => setSelectedIndex(wanted), OUTSIDE_SELECTION_DELAY);
    return () => clearTimeout(outsideSelection.current);
  }, [wanted]);

  return {
    selectedIndex,
    isPressed,
    pressIn: () => setIsPressed(true),
    release() {
      setTimeout(() => {
        setIsPressed(false);
        if (clearsAfterPress) setSelectedIndex(-1);
      }, RELEASE_DELAY);
    },
    select(index: number) {
      clearTimeout(outsideSelection.current);
      setSelectedIndex(index);
    },
  };
}
