import {useEffect, useState} from 'react';
import {storage} from '@/core/storage/storage';
import {useAppStore} from '@/core/stores/useAppStore';
import type {Visitor} from '@/platform/webView/types';

const KEY = 'WEB_PAGES_VISITOR';

function visitorOf(sub: string): Visitor {
  const [lastSub, mark] = storage.getString(KEY)?.split(' ') ?? [];
  return lastSub === sub && mark ? {mark, isNew: false} : {mark: String(Date.now()), isNew: true};
}

/** Partner pages keep people signed in on the phone. This tells a page whether the last one was opened for somebody else. */
export function useVisitor() {
  const sub = useAppStore(state => state.appStoreZust.userData?.sub ?? '');
  const [visitor] = useState(() => visitorOf(sub));
  useEffect(() => storage.set(KEY, `${sub} ${visitor.mark}`), [sub, visitor]);
  return visitor;
}
