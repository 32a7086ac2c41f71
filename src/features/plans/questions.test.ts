/*
 * Checks the answers that the question forms accept, and the age that an ID number gives on a
 * fixed day.
 */
import {leadQuestions} from './homeInternet/lead';
import {checkAnswer} from './questions';
import {getAgeForIdNumber, youthQuestions} from './youthPlan/rules';

/**
 * The youth form's questions have no names, so its mail question is found by position and moves if
 * their order changes.
 */
const questions = {
  name: leadQuestions.customerName,
  contact: leadQuestions.customerContactNumber,
  leadMail: leadQuestions.customerEmailAddress,
  youthMail: youthQuestions[3]!,
};

test.each([
  ['name', 'Li', 'passes'],
  ['name', 'Zoë-Anne O’Neil', 'passes'],
  ['name', ' J ', 'waits'],
  ['name', 'R2D2', 'fails'],
  ['name', '--', 'fails'],
  ['contact', '082 123 4567', 'passes'],
  ['contact', '278 212 3456', 'fails'],
  ['leadMail', 'a@home', 'fails'],
  ['youthMail', 'a@home', 'passes'],
  ['youthMail', '.a@home.com', 'fails'],
  ['youthMail', 'ab@', 'fails'],
] as const)('as %s, "%s" %s', (question, answer, outcome) => {
  // "Waits" is an answer too short to judge: " J " trims to one character, below the two a name
  // needs, so no error shows.
  const {canContinue, error} = checkAnswer(questions[question], answer);
  expect(canContinue ? 'passes' : error ? 'fails' : 'waits').toBe(outcome);
});

// The first birthday falls on the day itself, the second a day later. 251231 would lie in the
// future as 2025, so it counts as 1925 and gives 99.
test.each([
  ['070615', {age: 18, isError: false}],
  ['070616', {age: 17}],
  ['990616', {age: 25}],
  ['990615', {age: 26}],
  ['251231', {age: 99}],
  ['071301', {errorMessage: 'Invalid date in South African ID number'}],
  ['070100', {errorMessage: 'Invalid date in South African ID number'}],
])('on 15 June 2025, an ID number from %s gives %j', (birth, result) => {
  expect(getAgeForIdNumber(`${birth}5009087`, new Date(2025, 5, 15))).toMatchObject(result);
});
