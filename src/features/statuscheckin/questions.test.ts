/*
 * Checks how questions are read, how a tap changes a choice and what is sent back. The questions
 * come from checkinQuestion itself, so its reading is tested along with the rest.
 */
import { answerFields, answersFrom, areAnswered, checkinQuestion, choose } from './questions'

/**
 * The type is a number here and a string below; choose compares with strings, so the reader has to
 * turn 1 into '1'.
 */
const mood = checkinQuestion({
  checkin_detail_id: 1,
  question: 'Mood?',
  answer_type: 1,
  options: [['Fine'], ['Tired'], []],
})
const place = checkinQuestion({
  checkin_detail_id: 2,
  question: 'Place?',
  answer_type: '2',
  options: [['Office'], ['Plant'], ['Home office']],
  // One of them has another name now.
  value: ['Office', 'At home', 'Plant'],
})
const text = checkinQuestion({
  checkin_detail_id: 3,
  question: 'More?',
  answer_type: '3',
  value: ['<p onclick="x">As it came</p>'],
})

test('options and choices', () => {
  expect(mood.options).toEqual(['Fine', 'Tired'])
  expect(choose(mood, ['Fine'], 'Tired')).toEqual(['Tired'])
  expect(choose(mood, ['Fine'], 'Fine')).toEqual(['Fine'])
  expect(choose(place, ['Office', 'Plant'], 'Office')).toEqual(['Plant'])
  expect(choose(place, ['Plant'], 'Office')).toEqual(['Plant', 'Office'])
})

// "At home" is no option of the second question, so answersFrom drops it and two answers remain.
// The pair added last replaces the first question's empty answer.
test('an untouched entry is sent back as it came', () => {
  const questions = [mood, place, text]
  const answers = new Map([...answersFrom(questions), [1, ['Fine']]])
  expect(areAnswered(questions, answers)).toBe(true)
  expect(answerFields(questions, answers)).toEqual({
    '1_answer': ['Fine'],
    '2_answer': ['Office', 'Plant'],
    '3_answer': ['<p onclick="x">As it came</p>'],
  })
})

test.each([
  [[], false],
  [['<div><br></div>'], false],
  [['<img src="https://a.example/b.png">'], true],
  [['<b>Yes</b>'], true],
])('the text %j answers: %s', (answer, isAnswer) => {
  expect(areAnswered([text], new Map([[3, answer]]))).toBe(isAnswer)
})
