import {
  validateKetoneDeltaInRange,
  validateKetoneInWarningRange,
  validateWeightInChangeRange,
} from './validators'

test.each([
  [validateKetoneInWarningRange('6'), false],
  [validateKetoneInWarningRange('6.1'), true],
  [validateKetoneInWarningRange('9'), true],
  [validateKetoneInWarningRange(undefined), false],
  // The difference of these two is 1.0000000000000009 for a computer.
  [validateKetoneDeltaInRange('8.3', '7.3'), true],
  [validateKetoneDeltaInRange('1.2', 2.3), false],
  [validateKetoneDeltaInRange('5', undefined), true],
  [validateWeightInChangeRange('168.3', 153), true],
  [validateWeightInChangeRange('137.7', 153), true],
  [validateWeightInChangeRange('168.4', 153), false],
  [validateWeightInChangeRange('none', 153), false],
  [validateWeightInChangeRange('300', null), true],
  [validateWeightInChangeRange('300', 0), true],
])('an unusual entry is noticed: %#', (result, expected) => {
  expect(result).toBe(expected)
})
