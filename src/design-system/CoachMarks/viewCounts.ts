import {coachMarksDefaultList} from '@/core/defaults/coachMarks';
import {log} from '@/core/log';
import {appStorage} from '@/core/storage/appStorage';
import {STORAGE_KEY} from '@/core/storage/keys';
import {ZolvaConst} from '@/design-tokens/enumerations';

const COUNT_AFTER = 500;

const findHint = (id?: string) => coachMarksDefaultList.find(hint => hint.id === id);

export function isHintDue(id?: string): id is string {
  const hint = findHint(id);
  return !!hint && hint.viewedCount < ZolvaConst.coachMarksViewedCountLimit;
}

/** Counts one view of a hint and saves the counts of all. */
export function coachMarksUpdateViewCount(id: string) {
  const hint = findHint(id);
  if (hint) {
    hint.viewedCount += 1;
    log.info(`Coachmark ${id} viewed count: ${hint.viewedCount}`);
  }
  void appStorage({key: STORAGE_KEY.COACHMARKS, type: 'setItem', value: coachMarksDefaultList});
}

/** Whether a hint may still show. A yes counts as a view, so ask once for each showing, never while drawing. */
export function coachMarksCanShow(id?: string) {
  if (!isHintDue(id)) return false;
  setTimeout(() => coachMarksUpdateViewCount(id), COUNT_AFTER);
  return true;
}
