import { act, renderHook, waitFor } from '@testing-library/react-native'
import {
  INSURANCE_ACTION,
  LABS_ACTION,
  SCHEDULE_HP_ACTION,
} from '@zelto/experiences/contexts/enrollmentActions'
import { EnrollmentProvider, useEnrollmentContext } from '@zelto/experiences/contexts/EnrollmentContext'
import { useFormSchemaContext } from '@zelto/experiences/contexts/FormSchemaContext'
import { LocaleProvider, useLocale } from '@zelto/experiences/contexts/LocaleContext'
import { useRequestContext } from '@zelto/experiences/contexts/RequestContext'
import { RoviviHistoryContext } from '@zelto/experiences/contexts/RoviviHistoryContext'
import { messages } from '@zelto/translations/messages'
import { type ReactNode, useContext } from 'react'
import { login } from '../../app/actions/session/login'
import { logout } from '../../app/actions/session/logout'
import { RoviviHistoryWrapper } from '../../app/screens/enrollment/RoviviHistoryWrapper'
import { TestSession } from '../../app/testing/TestSession'
import { connectApp } from '../connectApp'
import { assignedSeriesOf, singleActionsOf } from '../journey/assignedActions'
import { findPersonByEmail } from '../people'
import { SAMPLE_PASSWORD } from '../samplePeople'

const EMAIL = 'applicant@example.com'

const Host = ({ children }: { children: ReactNode }) => (
  <TestSession>
    <RoviviHistoryWrapper>
      <LocaleProvider initialLocale="en">
        <EnrollmentProvider>{children}</EnrollmentProvider>
      </LocaleProvider>
    </RoviviHistoryWrapper>
  </TestSession>
)

const open = async <Value,>(useValue: () => Value) => {
  const { store, context, calls } = connectApp()
  await store.dispatch(login(EMAIL, SAMPLE_PASSWORD))
  const { result } = renderHook(useValue, { wrapper: Host })
  return { result, store, calls, person: findPersonByEmail(context.people, EMAIL)! }
}

test('the forms of the portal load, with the names of their styles as the texts have them', async () => {
  const { result } = await open(useFormSchemaContext)
  await act(() => result.current.retrieveFormSchema())
  const { roviviProfile, roviviProfileFormCompletion, aboutYou, eligibility } = result.current.formSchemas
  expect(roviviProfile!.pages).toHaveLength(11)
  expect(roviviProfile!.pages[9]!.sections[0]!.interpolation).toEqual({
    styleR: { color: 'danger', weight: 'semibold' },
  })
  expect([roviviProfileFormCompletion!.pages.length, aboutYou!.formTitle, eligibility]).toEqual([
    1,
    'About You',
    undefined,
  ])
})

test('one load gives all that is known of an applicant, with the answers sent before', async () => {
  const { result, calls, person } = await open(() => ({
    ...useContext(RoviviHistoryContext),
    ...useEnrollmentContext(),
    ...useLocale(),
  }))
  const load = () => act(() => result.current.statusRetriever!())
  expect(result.current).toMatchObject({
    isRetrievingStatus: true,
    isContextLoaded: false,
    roviviHistory: null,
  })
  calls.faults.push({ path: '/api/v1/all-enrollment-statuses', status: 500, times: 1 })
  await act(() => expect(result.current.statusRetriever!()).rejects.toBe(messages.apiError))
  // A website may show a spinner for each of them.
  expect(result.current).toMatchObject({ isRetrievingStatus: false, loadingIntakeCalls: false })

  person.enrollment!.user!.communication = [{ preferred: true, languageCode: 'es' }]
  const sent = { smokingHabits: 'quit', foodAllergies2: [{ reactionSubstance: 'Nuts' }], is_complete: true }
  expect(await result.current.updateRoviviHistory(sent)).toEqual({ labs_requirement: 'UNDETERMINED' })
  await load()
  const { smokingHabits, foodAllergies2 } = sent
  expect(result.current).toMatchObject({
    isRetrievingStatus: false,
    loadingIntakeCalls: false,
    isContextLoaded: true,
    locale: 'es',
    user: { firstName: 'Taylor', preferredLanguage: 'es' },
    roviviHistory: { diabetesDiagnosisAge: 47, smokingHabits, foodAllergies2, isComplete: true },
    steps: { roviviHistory: 'complete', scheduleIntake: 'pending', finalSteps: 'pending' },
  })

  calls.faults.push({ path: '/api/v1/scheduled_intake_calls', body: { collection: [{}] }, times: 1 })
  await load()
  calls.faults.push({ path: '/api/v1/scheduled_intake_calls', status: 500, times: 1 })
  await load()
  // Who has a call isn't asked to schedule another one.
  expect(result.current).toMatchObject({ scheduledIntakeCalls: [{}], steps: { scheduleIntake: 'complete' } })

  calls.faults.push({ path: '/api/v1/all-enrollment-statuses', status: 500 })
  await expect(load()).rejects.toBe(messages.apiError)
  expect(result.current).toMatchObject({ isRetrievingStatus: false, user: { firstName: 'Taylor' } })
})

test('what is assigned stands among the own actions until it is completed', async () => {
  const { result, person, calls } = await open(() => useContext(RoviviHistoryContext))
  const { assignActions, assignSeries, retrieveAndCompleteActions } = result.current
  const { zeltoId } = person
  const slugs = () => singleActionsOf(person).map(({ slug }) => slug)

  await assignActions(zeltoId, [
    LABS_ACTION,
    'about-the-zelto-treatment',
    SCHEDULE_HP_ACTION,
    INSURANCE_ACTION,
  ])
  await waitFor(() => expect(slugs()).toHaveLength(3))
  await assignSeries(zeltoId, ['about-the-zelto-treatment'])
  expect(assignedSeriesOf(person)).toHaveLength(1)

  // What the settings lack stands for nothing.
  calls.received = []
  await retrieveAndCompleteActions(zeltoId, { actionContentId: undefined })
  await retrieveAndCompleteActions(zeltoId, { actionSlug: undefined })
  expect(calls.received).toEqual([])
  await retrieveAndCompleteActions(zeltoId, { actionSlug: LABS_ACTION })
  await waitFor(() => expect(slugs()).toEqual([SCHEDULE_HP_ACTION, INSURANCE_ACTION]))
  await retrieveAndCompleteActions(zeltoId, {})
  await waitFor(() => expect(slugs()).toEqual([]))
})

test('a flow that outlasts its session sends nothing for whoever logs in next', async () => {
  const { result, store, calls, person } = await open(() => ({
    ...useContext(RoviviHistoryContext),
    ...useRequestContext(),
  }))
  const { epPatch, assignActions, assignSeries, retrieveAndCompleteActions } = result.current
  const path = '/applicant_tasks/rovivi_history'
  await epPatch(path, { smokingHabits: 'quit' })
  await act(async () => {
    await store.dispatch(logout())
    await store.dispatch(login(EMAIL, SAMPLE_PASSWORD))
  })
  calls.received = []
  await expect(epPatch(path, { smokingHabits: 'none' })).rejects.toThrow('The session has ended')
  await assignActions(person.zeltoId, [LABS_ACTION])
  await assignSeries(person.zeltoId, ['about-the-zelto-treatment'])
  await retrieveAndCompleteActions(person.zeltoId, { actionSlug: LABS_ACTION })
  expect(calls.received).toEqual([])
})
