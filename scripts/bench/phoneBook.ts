import type {Page} from 'playwright-core';
import type {PhoneContact} from '../../src/platform/contacts/types';

/** What the export has made of `platform/contacts` for the browser. */
const NO_PHONE_BOOK = /ask:async\(\)=>['"]\w+['"],read:async\(\)=>\[\]/;
const PHONE_BOOK = `ask:async()=>'granted',read:async()=>(probe.readAt=performance.now(),phoneBook)`;

const NAMES = ['Zanele', 'André', 'Thabo', 'Chloë', 'Pieter', 'Naledi', 'Imran'];

function contactOf(index: number): PhoneContact {
  const givenName = NAMES[index % NAMES.length]!;
  // Out of order, so that sorting has its work to do.
  const familyName = `Contact ${(index * 7919) % 10_007}`;
  return {
    recordID: String(index),
    displayName: `${givenName} ${familyName}`,
    givenName,
    familyName,
    company: '',
    phoneNumbers: [{label: 'mobile', number: `+27 82 555 ${String(index).padStart(4, '0')}`}],
  };
}

/**
 * A browser has no phone book. This gives the page one, by exchanging the two functions that say so in the script on
 * its way there: all the rest is the export as it ships. The time that a phone takes to read its book is not included.
 */
export async function givePhoneBook(page: Page, size: number) {
  const book = JSON.stringify(Array.from({length: size}, (_, index) => contactOf(index)));
  await page.addInitScript(`window.phoneBook = JSON.parse(${JSON.stringify(book)})`);
  await page.route('**/*.js', async route => {
    const script = await (await fetch(route.request().url())).text();
    await route.fulfill({contentType: 'text/javascript', body: script.replace(NO_PHONE_BOOK, PHONE_BOOK)});
  });
}
