/*
 * Runs the plan helpers over one table of plans, including a missing, an empty and an unknown one.
 */
import {
  isOnDiabetesManagement,
  isOnDiabetesManagementNonClinical,
  isOnPlan,
  isOnReversal,
  planDefinitionNameToLabel,
  shouldFilterBiomarker,
} from './plans'

// On a plan; on reversal, clinical and non-clinical diabetes management; whether ketones are shown.
test.each([
  [undefined, [false, true, true, true], true, 'No Plan'],
  ['', [false, true, true, true], true, 'No Plan'],
  ['reversal', [true, true, false, false], true, 'Reversal'],
  ['diabetes-management', [true, false, true, false], false, 'Diabetes Management Clinical'],
  ['diabetes-management-non-clinical', [true, false, false, true], false, 'Diabetes Management'],
  ['a plan of next year', [true, false, false, false], false, 'No Plan'],
])('the plan %p', (plan, checks, showsKetones, label) => {
  // The order must be that of the booleans in each row, since the results are compared by
  // position.
  const isOn = [isOnPlan, isOnReversal, isOnDiabetesManagement, isOnDiabetesManagementNonClinical]
  expect(isOn.map(check => check(plan))).toEqual(checks)
  expect(planDefinitionNameToLabel(plan)).toBe(label)
  // Symptoms follow ketones, while glucose shows on every plan: "diabetes-management" gives false,
  // false, true.
  expect(['ketone', 'symptom', 'glucose'].map(type => shouldFilterBiomarker(type, plan))).toEqual([
    showsKetones,
    showsKetones,
    true,
  ])
})
