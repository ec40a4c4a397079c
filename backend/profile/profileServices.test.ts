import { secureStorage } from '@zelto/platform/secureStorage'
import type { AccountType } from '@zelto/wire/session'
import {
  editUserProfileEmergencyContact,
  editUserProfileGoal,
  editUserProfileNickname,
  editUserProfilePhone,
} from '../../app/actions/profile/editUserProfile'
import { fetchLatestWeight } from '../../app/actions/profile/fetchLatestWeight'
import { getUserProfile } from '../../app/actions/profile/getUserProfile'
import { transitionApplicantToPatient } from '../../app/actions/profile/transitionApplicantToPatient'
import { retryPhotoUpload, uploadUserProfilePhoto } from '../../app/actions/profile/uploadUserProfilePhoto'
import { verifyPhoneToken } from '../../app/actions/profile/verifyPhoneToken'
import { login } from '../../app/actions/session/login'
import { logout } from '../../app/actions/session/logout'
import { TRANSITION_ENDPOINT as TRANSITION } from '../../app/api/endpoints'
import { graphqlClientOf } from '../../app/api/graphqlLink'
import { setCredentialsSaved } from '../../app/store/creators/appPreferences'
import { connectApp } from '../connectApp'
import { START_TREATMENT_ACTION } from '../enrollment/enrollmentContent'
import { assignAction } from '../journey/assignedActions'
import { findPersonByEmail } from '../people'
import { SAMPLE_PASSWORD } from '../samplePeople'
import type { Calls } from '../server/calls'

jest.mock('@zelto/platform/fileTransfer', () => ({
  appendFile: async (form: FormData, field: string, uri: string, name: string, type: string) =>
    form.append(field, new File([uri], name, { type })),
}))

/** Until the profile is loaded that an action has started to load. */
const waitFor = async (isDone: () => boolean) => {
  while (!isDone()) await new Promise(resolve => setTimeout(resolve, 5))
}

const start = async (email = 'reversal@example.com') => {
  const app = connectApp()
  const { dispatch, getState } = app.store
  const logIn = async (name: string) => {
    await dispatch(login(name, SAMPLE_PASSWORD))
    return graphqlClientOf(getState().auth.token, getState().config.websiteURL)
  }
  await (await logIn(email)).clearStore()
  const person = findPersonByEmail(app.context.people, email)!
  if (person.profile) await dispatch(getUserProfile())
  const alerts = () => {
    const { successes, errors } = getState().alerts
    return [...successes, ...errors]
  }
  return { ...app, logIn, dispatch, person, alerts, user: () => getState().user }
}

test('edits are saved one after the other', async () => {
  const { dispatch, user, person, alerts } = await start()
  expect(await dispatch(editUserProfileNickname(' Jo '))).toBe(true)
  expect(await dispatch(editUserProfileGoal('  Dance '))).toBe(true)
  expect(user()).toMatchObject({ nickname: 'Jo', goal: 'Dance', isUpdating: false, isUpdatingGoal: false })
  expect(person.profile).toMatchObject({ nickname: 'Jo', personalGoal: 'Dance', versionId: '3' })
  expect(alerts()).toEqual(['Preferred Name updated successfully.', 'Your goal has been updated'])
})

test('an edit of an outdated profile is refused, and can be repeated after the profile is loaded again', async () => {
  const { dispatch, user, person, alerts } = await start()
  Object.assign(person.profile!, { versionId: '7', timezone: 'America/Denver' })
  expect(await dispatch(editUserProfileNickname(' Jo '))).toBe(false)
  expect(alerts()).toEqual([
    'We ran into a problem saving your profile changes. Please try again or exit and re-open the app.',
  ])
  await waitFor(() => user().fetchStatus === 'loaded')
  expect(user()).toMatchObject({ nickname: 'Jordan', timezone: 'America/Denver', isUpdating: false })
  expect(await dispatch(editUserProfileNickname(' Jo '))).toBe(true)
})

test('an emergency contact that another device has changed is not overwritten', async () => {
  const { dispatch, user, person, alerts } = await start()
  const { emergencyContact: contact } = person.profile!
  person.profile!.emergencyContact = { ...contact!, primaryMobilePhone: '4155550177' }
  const save = () =>
    dispatch(editUserProfileEmergencyContact({ name: 'Kim', phone: '415-555-0199', relationship: 'Son' }))
  expect(await save()).toBe(false)
  expect(person.profile!.emergencyContact).toMatchObject({ primaryMobilePhone: '4155550177' })
  expect(alerts()).toEqual([
    'We ran into a problem saving your profile changes. Please try again or exit and re-open the app.',
  ])
  await waitFor(() => user().fetchStatus === 'loaded')
  expect(await save()).toBe(true)
})

test('an emergency contact is created once, and is in the cached profile', async () => {
  const { dispatch, user, person, calls } = await start()
  person.profile!.emergencyContact = null
  await dispatch(getUserProfile(true, true))
  const save = (name: string) =>
    dispatch(editUserProfileEmergencyContact({ name, phone: '415-555-0199', relationship: 'Son' }))
  await save('Kim')
  const { id } = user().emergencyContact!
  await save('Kim Lake')

  const requests = calls.received.length
  await dispatch(getUserProfile())
  expect(calls.received).toHaveLength(requests)
  const saved = { id, fullName: 'Kim Lake', primaryMobilePhone: '4155550199' }
  expect(user().emergencyContact).toMatchObject(saved)
  expect(person.profile!.emergencyContact).toMatchObject(saved)
})

/** The next change gets through, but nobody hears of it. */
const loseNextAnswer = () => {
  const fetching = jest.mocked(globalThis.fetch)
  const send = fetching.getMockImplementation()!
  fetching.mockImplementation(async (...request) => {
    const answer = await send(...request)
    if (!String(request[1]?.body).includes('mutation')) return answer
    fetching.mockImplementation(send)
    throw new TypeError('Network request failed')
  })
}

test('an edit can be repeated after its answer was lost, also if the profile was opened meanwhile', async () => {
  const { dispatch, person, alerts } = await start()
  person.profile!.emergencyContact = null
  const contactId = () => person.profile!.emergencyContact?.id
  await dispatch(getUserProfile(true, true))
  const edits = [
    editUserProfileNickname('Jo'),
    editUserProfileEmergencyContact({ name: 'Kim', phone: '415-555-0199', relationship: 'Son' }),
  ]
  for (const edit of edits) {
    loseNextAnswer()
    expect(await dispatch(edit)).toBe(false)
    const id = contactId()
    await dispatch(getUserProfile())
    expect(await dispatch(edit)).toBe(true)
    expect(contactId()).toBe(id)
  }
  expect(alerts()).toEqual([
    'Preferred Name updated successfully.',
    'Emergency Contact updated successfully.',
    'Failed to save profile changes',
    'Failed to save profile changes',
  ])
})

test('after a failed edit the next one is not sent while the profile cannot be loaded', async () => {
  const { dispatch, calls } = await start()
  const edit = () => dispatch(editUserProfileGoal('Dance'))
  calls.faults.push({ path: '/graphql', status: 503, times: 2 })
  expect([await edit(), await edit(), await edit()]).toEqual([false, false, true])
  const operations = calls.received.map(({ body }) => (body as { operationName?: string })?.operationName)
  expect(operations.slice(-4)).toEqual([
    'UpdatePatientProfileGoal',
    'FetchPatientUser',
    'FetchPatientUser',
    'UpdatePatientProfileGoal',
  ])
})

test('a phone number is checked, saved, and confirmed by the link that is sent to it', async () => {
  const { dispatch, user, person, calls, context, alerts } = await start()
  const refused = ['555-12', 'my phone', '', '+52 55 1234 5678', '165-055-5017', '4156505550177']
  for (const phone of refused) expect(await dispatch(editUserProfilePhone(phone))).toBe(false)
  expect(alerts()).toEqual(Array(refused.length).fill('Phone number entered is not valid'))
  await dispatch(editUserProfilePhone('415-555-0123'))
  expect(user()).toMatchObject({ phone: '4155550123', isUpdating: false })

  const { to, link } = context.mails.sent.at(-1)!
  expect(to).toBe('4155550123')
  await dispatch(getUserProfile(true, true))
  expect(user().pendingPhone).toBe('4155550123')
  const openLink = () => dispatch(verifyPhoneToken(link.split('/').at(-1)!))
  // A web page, which may come from a hotel's network, or from the link itself once it has worked.
  calls.faults.push({ path: link, body: '<html></html>', times: 3 })
  expect(await openLink()).toBe(false)
  // The profile can't tell.
  const unread = { ...person.profile, pendingPhone: null }
  const body = { data: { patientUser: unread }, errors: [{ message: 'No phone' }] }
  calls.faults.push({ path: '/graphql', body, times: 1 })
  expect(await openLink()).toBe(false)
  person.profile!.pendingPhone = null
  expect(await openLink()).toBe(true)
  person.profile!.pendingPhone = '4155550123'
  expect(await openLink()).toBe(true)
  await waitFor(() => user().pendingPhone === null)
  await dispatch(verifyPhoneToken('no/token'))
  expect(alerts().slice(-1)).toEqual(['This link has been used already or is no longer valid.'])
})

test('the latest weight is the last one that was measured', async () => {
  const { dispatch, store } = await start()
  expect(await dispatch(fetchLatestWeight())).toBe(true)
  expect(store.getState().latestReadings.weight).toBeGreaterThan(100)
})

test('a photo replaces the old one', async () => {
  const { dispatch, user } = await start()
  const { photoUrl } = user()
  expect(await dispatch(uploadUserProfilePhoto('file:///a.png'))).toBe(true)
  await waitFor(() => user().photoUrl !== photoUrl)
})

test.each([
  ['has not got through is sent once more', 503, true],
  ['was refused is not sent again', 422, false],
])('a photo that %s', async (_name, status, isKept) => {
  const { dispatch, calls } = await start()
  calls.faults.push({ path: '/user_profile/photo', status, times: 1 })
  expect(await dispatch(uploadUserProfilePhoto('file:///a.png'))).toBe(false)
  expect([await dispatch(retryPhotoUpload()), await dispatch(retryPhotoUpload())]).toEqual([isKept, false])
})

test.each<[string, (calls: Calls) => void, AccountType, fetchStatus: string]>([
  ['agrees', () => {}, 'patient', 'loaded'],
  ['agrees, and nobody hears of it', loseNextAnswer, 'patient', 'loaded'],
  [
    'agrees, and then is gone',
    ({ faults }) => faults.push({ path: '/graphql', status: 503 }),
    'patient',
    'error',
  ],
  [
    'refuses, although there is a care plan',
    ({ faults }) => {
      const patientUser = {
        userId: 'u',
        zeltoId: 'z',
        currentPlanDefinition: { name: { value: 'reversal' } },
      }
      faults.push({ path: TRANSITION, status: 500 }, { path: '/graphql', body: { data: { patientUser } } })
    },
    'applicant',
    'idle',
  ],
])(
  'who starts the treatment with two presses: the back end %s',
  async (_name, spoil, accountType, fetchStatus) => {
    const saved: Record<string, string> = {}
    jest.spyOn(secureStorage, 'setItemForThisDevice').mockImplementation(async (entry, value) => {
      saved[entry] = value
    })
    const { dispatch, user, alerts, calls, person } = await start('applicant@example.com')
    assignAction(person, START_TREATMENT_ACTION)
    dispatch(setCredentialsSaved(true))
    spoil(calls)
    const isPatient = accountType === 'patient'
    const press = () => dispatch(transitionApplicantToPatient())
    expect(await Promise.all([press(), press()])).toEqual([isPatient, isPatient])
    expect(calls.received.filter(({ path }) => path === TRANSITION)).toHaveLength(1)
    expect(user()).toMatchObject({ accountType, fetchStatus })
    expect(saved.accountType).toBe(isPatient ? 'patient' : undefined)
    expect(alerts()).toEqual([])

    calls.faults = []
    expect(await press()).toBe(true)
    expect(user()).toMatchObject({ accountType: 'patient', fetchStatus: 'loaded' })
  },
)

test('what was saved stays, also if a photo or an earlier load of the profile ends meanwhile', async () => {
  const { dispatch, user, calls } = await start()
  const { photoUrl } = user()
  const slowly = (operation: string, delayMs: number) =>
    calls.faults.push({ path: '/graphql', operation, delayMs, times: 1 })
  slowly('UpdatePatientProfile', 50)
  slowly('FetchPatientUser', 150)
  const edit = dispatch(editUserProfileNickname('Jo'))
  const photo = dispatch(uploadUserProfilePhoto('file:///a.png'))
  const next = dispatch(editUserProfileGoal('Dance'))
  expect(await Promise.all([edit, photo, next])).toEqual([true, true, true])
  await waitFor(() => user().photoUrl !== photoUrl)
  expect(user()).toMatchObject({ nickname: 'Jo', goal: 'Dance' })
  expect(await dispatch(editUserProfileNickname('J'))).toBe(true)
})

test('an edit whose turn comes after a logout is not saved for whoever logs in next', async () => {
  const { logIn, dispatch, user, context } = await start()
  const requests = jest.mocked(globalThis.fetch)
  const send = requests.getMockImplementation()!
  let goOn = () => {}
  const nextLogin = new Promise<void>(resolve => (goOn = resolve))
  requests.mockImplementation(async (input, init) => {
    const answer = await send(input, init)
    if (String(init?.body).includes('UpdatePatientProfile')) await nextLogin
    return answer
  })
  const edits = [dispatch(editUserProfileNickname('Jo')), dispatch(editUserProfileGoal('Dance'))]
  await waitFor(() => user().isUpdating)
  await dispatch(logout())
  await logIn('diabetes@example.com')
  goOn()
  await Promise.all(edits)
  expect(findPersonByEmail(context.people, 'diabetes@example.com')!.profile!.personalGoal).not.toBe('Dance')
})

test('a photo whose upload brings a web page is saved if the profile has a new one', async () => {
  const { dispatch, alerts } = await start()
  const fetching = jest.mocked(globalThis.fetch)
  const send = fetching.getMockImplementation()!
  let hasArrived = true
  fetching.mockImplementation(async (url, init) => {
    if (!String(url).endsWith('/user_profile/photo')) return send(url, init)
    if (hasArrived) await send(url, init)
    return new Response('<!doctype html>', { headers: { 'content-type': 'text/html' } })
  })
  expect(await dispatch(uploadUserProfilePhoto('file:///a.png'))).toBe(true)
  expect(await dispatch(retryPhotoUpload())).toBe(false)
  await dispatch(getUserProfile(true, true))
  hasArrived = false
  expect(await dispatch(uploadUserProfilePhoto('file:///b.png'))).toBe(false)
  expect(alerts()).toEqual(['Profile photo successfully updated!', 'Failed to save profile photo'])
})

test('of two photos the last one stays, although the first takes longer', async () => {
  const { dispatch, calls } = await start()
  calls.faults.push({ path: '/user_profile/photo', delayMs: 100, times: 1 })
  const uploads = ['file:///large.png', 'file:///other.png', 'file:///small.png'].map(uri =>
    dispatch(uploadUserProfilePhoto(uri)),
  )
  expect(await Promise.all(uploads)).toEqual([false, false, true])
})
