import type {Page} from 'playwright-core';

/** Runs in the page: finds what React hands to the screens through a context. The app itself holds nothing for tests. */
export const FIND_CONTEXT = `isWanted => {
  const find = fiber => {
    for (; fiber; fiber = fiber.sibling) {
      const found = isWanted(fiber.memoizedProps?.value) ? fiber.memoizedProps.value : find(fiber.child);
      if (found) return found;
    }
  };
  const root = Object.entries(document.getElementById('root') ?? {}).find(([key]) => key.startsWith('__reactContainer'));
  return find(root?.[1]?.stateNode.current);
}`;

/** Runs in the page: the app's navigation reference. */
export const NAVIGATION = `(${FIND_CONTEXT})(value => value?.getCurrentRoute)`;

/** Opens a screen as another screen would, for a journey that does not begin with the way there. */
export async function goTo(page: Page, stack: string, screen: string, params?: object) {
  await page.waitForFunction(`${NAVIGATION}?.getRootState()?.routeNames.includes('${stack}')`);
  await page.evaluate(`${NAVIGATION}.navigate('${stack}', ${JSON.stringify({screen, params})})`);
}

/** Waits until that screen is the current one. */
export const arriveAt = (page: Page, screen: string) =>
  page.waitForFunction(`${NAVIGATION}?.getCurrentRoute()?.name === '${screen}'`);

/** Leaves whatever screens are open, as the app's own way home does. */
export async function goHome(page: Page) {
  await page.waitForFunction(`${NAVIGATION}?.getRootState()?.routeNames.includes('HomeScreen')`);
  await page.evaluate(`${NAVIGATION}.navigate('HomeScreen')`);
  await arriveAt(page, 'HomeScreen');
}
