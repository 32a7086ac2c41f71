import {getLinkedNumberIndex, padToDivisibleBySize, sortBy} from './lists';

test('later fields break ties in their own direction, and what has no order comes last', () => {
  const rows = [
    {id: 'a', order: 2, sibling: 'none'},
    {id: 'b', order: '2', sibling: '10'},
    {id: 'c', order: 10, sibling: '1'},
    {id: 'd', order: 2, sibling: '9'},
  ];
  rows.sort(sortBy({name: 'order', reverse: true}, {name: 'sibling', primer: parseInt}));
  expect(rows.map(row => row.id)).toEqual(['c', 'd', 'b', 'a']);
});

test('only an unfinished row is filled', () => {
  const full = [1, 2, 3];
  expect(padToDivisibleBySize(full, 3)).toBe(full);
  expect(padToDivisibleBySize(full, 2)).toEqual([...full, {id: 'placeholder-0', empty: true}]);
});

test('a linked number is found however it is written, and an unknown one is the first', () => {
  const numbers = [null, {msisdn: 27831234567}];
  expect(getLinkedNumberIndex(numbers, '27831234567')).toBe(1);
  expect(getLinkedNumberIndex(numbers, '27830000000')).toBe(0);
});
