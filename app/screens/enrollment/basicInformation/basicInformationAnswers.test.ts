/*
 * Checks how form values become the body of the save request, first without and then with a
 * deployment.
 */
import { basicInformationAnswers } from './basicInformationAnswers'

test('answers are sent as the portal keeps them, and never decide who pays or whether they are complete', () => {
  const values = {
    hasPump: 'true',
    isPregnant: 'false',
    weight: '180',
    note: '',
    usualMeals: ['true'],
    employerId: 'old',
    employer_id: 'typed',
    isComplete: false,
  }
  // `note` is absent because empty texts are dropped. Both spellings of the employer's key end up
  // as `employer_id`, which the deployment's key then replaces.
  const expected = {
    has_pump: true,
    is_pregnant: false,
    weight: '180',
    usual_meals: ['true'],
    employer_id: 'dtpv1',
    is_complete: true,
  }
  expect(basicInformationAnswers(values, null)).toEqual(expected)
  const opsTasks = { deployment: { deploymentKey: 'exampleworksv1' } }
  expect(basicInformationAnswers(values, opsTasks)).toEqual({ ...expected, employer_id: 'exampleworksv1' })
})
