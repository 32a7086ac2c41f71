import {useState} from 'react';
import {textOf} from '@/core/format/values';
import {pause} from '@/core/helpers/pause';
import {navigate} from '@/core/navigation/navigationRef';
import {useIsStillShown} from '@/core/navigation/useGoBack';
import {untilSignOut} from '@/core/session/signOuts';
import {showLoading, showResult} from '@/core/stores/overlay';
import {useErrors} from '@/core/stores/useErrors';
import {carryOut, type Change, type Ending, type Words} from './change';
import {take, useLocked, useLocks} from './locks';
import {renewAfter} from './renewal';

type Options = {
  /** The screen draws the wait, by `isBusy`. */
  ownLoader?: boolean;
  /** The screen draws the `ending` until `close()`, or tells it by a toast. With "done", only that of a success. */
  ownEnding?: boolean | 'done';
  /** What is read anew shows a success, so it is told only when that does not come, and to a user who has left. */
  ownSuccess?: boolean;
};

/** How long a user waits for what shows a success before he is told of it. */
const PATIENCE_MS = 5000;

/** For a user who has left: what it was about, and a button that only closes. */
function wordsAfterLeaving({title, description, subDescription, icon}: Words, about = ''): Words {
  const isNamed = [title, description, subDescription].some(text => textOf(text).includes(about));
  const lines = isNamed ? [subDescription] : [about, subDescription];
  return {title, description, subDescription: lines.filter(Boolean).join('\n'), icon, errorTriggerEvent: 'Done'};
}

/**
 * Carries a change out. `run` gives how it ended once the user can be told, and nothing when nothing was sent. It is
 * marked `isTold` unless the screen itself has to tell it: a user who has left learns it from the app's result sheet.
 */
export function useChange<Input, Answer>(
  definition: Change<Input, Answer>,
  {ownLoader = false, ownEnding = false, ownSuccess = false}: Options = {},
) {
  const {lock, isSwitch = false} = definition;
  const holder = useLocks(locks => locks[lock]);
  const isStillShown = useIsStillShown();
  const [ending, setEnding] = useState<Ending<Answer>>();

  function showWords({words}: Ending<Answer>, input: Input) {
    if (words) showResult(isStillShown() ? words : wordsAfterLeaving(words, definition.about?.(input)));
  }

  /** Tells how a change ended, or leaves that to the screen. Gives whether it is told. */
  function tell(how: Ending<Answer>, input: Input, renewed: Promise<boolean>) {
    const isShown = isStillShown();
    if (isShown && how.kind === 'page') {
      navigate('WebviewScreen', how.page);
      return true;
    }
    // Maintenance has been told where the call was turned away.
    if (useErrors.getState().isInMaintenanceMode) return true;
    if (isShown && ownSuccess && how.kind === 'done') {
      const read = Promise.race([renewed, pause(PATIENCE_MS).then(() => false)]);
      void untilSignOut(read).then(hasCome => hasCome || showWords(how, input));
      return false;
    }
    if (isShown && (ownEnding === true || ownEnding === how.kind)) {
      setEnding(how);
      return false;
    }
    showWords(how, input);
    return true;
  }

  const run = useLocked(lock, async (input: Input) => {
    const release = take(lock, input);
    const hideLoader = ownLoader || isSwitch ? undefined : showLoading();
    setEnding(undefined);
    const how = await carryOut(definition, input);
    const renewed = renewAfter(definition, input, how);
    hideLoader?.();
    if (isSwitch) void renewed.finally(release);
    else release();
    return {...how, isTold: tell(how, input, renewed)};
  });

  return {
    run,
    isBusy: holder !== undefined,
    /** What the running switch was given: what it shows until the new answer has come. */
    sending: isSwitch ? (holder?.input as Input | undefined) : undefined,
    ending,
    close: () => setEnding(undefined),
  };
}
