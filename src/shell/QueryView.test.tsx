/*
 * Renders `QueryView` over hand-made query objects, with a one-word text for each state, and
 * checks which of those words are on screen. `draw` builds the query. The table goes through the
 * states, and the last test presses the retry button.
 */
import {render, screen, userEvent, waitFor} from '@testing-library/react-native';
import {Text} from '@/platform/text';
import {QueryView} from './QueryView';

function draw(data: string[] | null | undefined, isError: boolean, refetch = () => {}) {
  render(
    <QueryView
      query={{data, isError, isFetching: false, refetch}}
      failed={{title: 'failed'}}
      waiting={<Text>waiting</Text>}
      empty={<Text>empty</Text>}>
      {list => <Text>{list.join()}</Text>}
    </QueryView>,
  );
}

test.each([
  ['no answer yet', undefined, false, ['waiting']],
  ['a failure', undefined, true, ['failed']],
  ['an empty list', [], false, ['empty']],
  ['an empty body', null, false, ['empty']],
  ['a failure after an empty list', [], true, ['failed']],
  ['data', ['rows'], false, ['rows']],
  ['data that could not be renewed', ['rows'], true, ['failed', 'rows']],
])('%s', (_case, data, isError, shown) => {
  draw(data, isError);
  // The filter keeps the order of its own list, so a row must expect `['failed', 'rows']`, not the
  // reverse. It proves nothing about their order on screen.
  expect(['waiting', 'failed', 'empty', 'rows'].filter(text => screen.queryByText(text))).toEqual(shown);
});

test('a failure offers to try again', async () => {
  const refetch = jest.fn();
  draw(undefined, true, refetch);
  await userEvent.press(screen.getByRole('button', {name: 'Try again'}));
  await waitFor(() => expect(refetch).toHaveBeenCalledTimes(1), {timeout: 10_000});
});
