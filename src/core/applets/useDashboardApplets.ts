import {create} from 'zustand';
import {onSignOut} from '@/core/session/signOuts';
import {appStorage} from '@/core/storage/appStorage';

type GiftCount = {count: number};

type DashboardApplets = {
  Giftdetails: GiftCount;
  setGiftdetails: (Giftdetails: GiftCount) => void;
  clearGiftdetails: () => void;
};

const KEY = 'Gift-details';

/** The number of the default number's unclaimed gifts. It survives a restart. */
export const useDashboardApplets = create<DashboardApplets>((set, get) => {
  const unread = {count: 0};

  void appStorage<{Giftdetails?: GiftCount} | null>({key: KEY, type: 'getItem'}).then(stored => {
    const count = stored?.Giftdetails?.count;
    if (typeof count === 'number' && get().Giftdetails === unread) set({Giftdetails: {count}});
  });

  function setGiftdetails(Giftdetails: GiftCount) {
    set({Giftdetails});
    void appStorage({key: KEY, type: 'setItem', value: {Giftdetails}});
  }

  return {Giftdetails: unread, setGiftdetails, clearGiftdetails: () => setGiftdetails({count: 0})};
});

onSignOut(() => useDashboardApplets.setState({Giftdetails: {count: 0}}));
