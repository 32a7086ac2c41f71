/*
 * Builds the messages of an inbox from a fixed list, topped up with invented ones when the size is
 * larger than the list. The state holds just the size and a starting moment, from which the dates
 * are counted back, so they do not move between calls. Which messages have been read comes from
 * the caller, as titles.
 */
import type {State} from '../state';
import {slice} from '../state/slice';

const HOUR = 3_600_000;

type Message = {
  hoursOld: number;
  isNew?: boolean;
  title: string;
  text: string;
  icon?: string;
  picture?: string;
  price?: string;
  action?: string;
  button?: [title: string, stack: string, screen: string];
};

const messages: Message[] = [
  {
    hoursOld: 0.1,
    isNew: true,
    title: 'Welcome to the Orvane app',
    text: 'See your balances, buy bundles and manage your numbers. Link up to twenty of them to one profile.',
    action: 'Read more',
    button: ['Link a number', 'SettingsStack', 'LinkedNumbersScreen'],
  },
  {
    hoursOld: 26,
    isNew: true,
    title: 'Double data this weekend',
    text: 'Buy any weekly data bundle and get twice the data. The offer ends on Sunday at midnight.',
    icon: 'Data',
    picture: 'data',
    price: 'R29',
    button: ['Buy data', 'BuyStack', 'BuyDataScreen'],
  },
  {hoursOld: 0.2, title: 'Recharge successful', text: 'R50 airtime was added to your number.', icon: 'Airtime'},
  {
    hoursOld: 24,
    title: 'Talk more for less',
    text: 'Get 120 minutes for 7 days. They work to all networks.',
    icon: 'Voice',
    price: 'R45',
    button: ['Buy minutes', 'BuyStack', 'BuyVoiceScreen'],
  },
  {
    hoursOld: 4 * 24,
    title: 'Going away?',
    text: 'Switch roaming on before you leave. It can take a few minutes to start.',
    picture: 'roaming',
    button: ['Set up roaming', 'RoamingStack', 'RoamingScreen'],
  },
  {hoursOld: 12 * 24, title: 'Your data is running low', text: 'You have used 80% of your monthly bundle.'},
  {hoursOld: 45 * 24, title: 'Network upgrade', text: 'We have finished the work on the towers in your area.'},
];

/**
 * The result follows from the index alone, so repeated calls agree. The age runs from 1 to 696
 * hours and then starts again; index 7, the first after the fixed messages, is 8 hours old.
 */
const madeUp = (index: number): Message => ({
  hoursOld: 1 + (index % 696),
  title: `Usage notice ${index + 1}`,
  text: 'You have used half of your daily bundle.',
});

/** Every inbox holds `size` messages: the ones above first, then made-up ones. */
export const inboxOf = slice<State, {size: number; since: number}>(() => ({size: messages.length, since: Date.now()}));

export function messagesFor(state: State, readTitles: string[], origin: string) {
  const {size, since} = inboxOf(state);
  const all = Array.from({length: size}, (_, index) => messages[index] ?? madeUp(index));
  // Reading is known by title, so two new messages with the same title would count as read
  // together.
  const unread = all.filter(({isNew, title}) => isNew && !readTitles.includes(title));
  // The unread total goes on the first message alone, and an empty inbox carries none. The NEW
  // status relies on unread holding the same objects as all.
  return all.map((message, index) => {
    // MESSAGEV1 cuts the text at the first space after a full stop, so the roaming message keeps
    // just its first sentence: Switch roaming on before you leave.
    const {hoursOld, title, text, icon, picture, price, action, button} = message;
    return {
      totalUnread: index === 0 ? unread.length : undefined,
      created: new Date(since - hoursOld * HOUR).toISOString(),
      status: {name: unread.includes(message) ? 'NEW' : 'READ', icon},
      content: {
        SHORTMESSAGE: title,
        MESSAGE: text,
        MESSAGEV1: text.replace(/(?<=\.) .*/, ''),
        BANNERURL: picture && `${origin}/kxl/pictures/${picture}.svg`,
        OFFERTYPE: price && 'Deal',
        PRICE: price,
      },
      action,
      detailedMessageView: button && {
        actionButton: {title: button[0], navigation_stack: button[1], navigation_screen: button[2]},
      },
    };
  });
}
