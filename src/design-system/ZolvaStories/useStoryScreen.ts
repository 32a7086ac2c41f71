import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {Animated, Easing} from 'react-native';
import {useNativeDriver} from '@/platform/animation';

type Playing = {
  /** For each page, the milliseconds of one hundredth of its time. */
  periods: readonly number[];
  isPaused: boolean;
  autoStop?: boolean;
  onEnd?: () => void;
};

/** One showing of a page. Going to a page, even the same one, makes a new run. */
const runOf = (index: number) => ({index, progress: new Animated.Value(0), isOver: false});

/** Plays pages one after the other: the page on show, its progress from 0 to 1, and the steps. */
export function useStoryScreen({periods, isPaused, autoStop, onEnd}: Playing) {
  const [run, setRun] = useState(() => runOf(0));
  const played = useRef({run, ms: 0});
  const hasEnded = useRef(false);
  const length = (periods[run.index] ?? 0) * 100;

  const goForward = () => {
    if (run.index < periods.length - 1) return setRun(runOf(run.index + 1));
    if (!autoStop) return setRun(runOf(0));
    setRun({...run, progress: new Animated.Value(1), isOver: true});
    if (!hasEnded.current) onEnd?.();
    hasEnded.current = true;
  };
  const runOut = useEffectEvent(goForward);

  useEffect(() => {
    if (isPaused || run.isOver || length === 0) return;
    const before = played.current.run === run ? played.current.ms : 0;
    const since = Date.now();
    const duration = Math.max(length - before, 0);
    const growth = Animated.timing(run.progress, {
      toValue: 1,
      duration,
      easing: Easing.linear,
      isInteraction: false,
      useNativeDriver,
    });
    growth.start();
    const timer = setTimeout(() => runOut(), duration);
    return () => {
      clearTimeout(timer);
      growth.stop();
      played.current = {run, ms: before + Date.now() - since};
    };
  }, [run, length, isPaused]);

  return {
    currentIndex: run.index,
    progress: run.progress,
    goForward,
    goBack: () => run.index > 0 && setRun(runOf(run.index - 1)),
    onStoryRestart: () => setRun(runOf(0)),
  };
}
