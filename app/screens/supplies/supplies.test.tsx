/*
 * Tests the pages for supplies and starter kits through the rendered screen, with GraphQL answered
 * by operation name. The helpers open a page, press buttons, hold answers back and simulate a
 * return to the app, while the recorded variables show what was really sent. Drafts and placed
 * orders outlive an unmounted page, and many tests rely on this by opening the page again. For the
 * same reason tests that need a fresh start take a new user id from a shared counter.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { marketing } from '@zelto/platform/marketing'
import { createScreenContext, ScreenContext } from '@zelto/platform/navigation/ScreenContext'
import { wait } from '@zelto/utils/wait'
import { type SuppliesRequestData } from '@zelto/wire/supplies'
import { graphqlClient } from '../../api/graphqlClient'
import { backgroundApp, foregroundApp } from '../../store/creators/appState'
import { logoutRequest } from '../../store/creators/auth'
import { initialUserState } from '../../store/slices/user'
import { refusal } from '../../testing/answers'
import { renderScreen } from '../../testing/renderScreen'
import { settle } from '../../testing/settle'
import { RequestSupplies } from './RequestSupplies'
import { StarterKit } from './StarterKit'

const ADDRESS = { street: '1 Main Street', city: 'Reno', state: 'NV', zip: '89501' }

/** Answers operations of GraphQL by their names, and records what they were sent. */
const graphql = (answers: Record<string, object | (() => unknown)>) => {
  // The variables are listed by operation in the order of the requests, so the length of a list is
  // also the number of calls.
  const sent: Record<string, any[]> = {}
  const answer = ({ body }: RequestInit) => {
    const { operationName, variables } = JSON.parse(String(body))
    ;(sent[operationName] ??= []).push(variables)
    const data = answers[operationName]
    // A plain object is wrapped as the `data` of the answer. A function gives the whole answer
    // itself, so it can also return an error or a promise that is still open, and can differ from
    // call to call.
    return typeof data === 'function' ? data() : { data }
  }
  return { sent, answers: { 'POST /graphql': answer } }
}

const user = { ...initialUserState, userId: 7, zeltoId: 'ana' }

const press = async (name: string, role = 'button') => {
  fireEvent.press(screen.getByRole(role as 'button', { name }))
  await settle(50)
}

/**
 * Goes to the background and then to the foreground, each in its own `act`, so that the components
 * see both changes and not just the final state.
 */
const returnToApp = async ({ store }: ReturnType<typeof renderScreen>) => {
  for (const change of [backgroundApp, foregroundApp]) act(() => void store.dispatch(change()))
  await settle(50)
}

/**
 * The stored form calls the street `street1`, while the starter kit uses `street`. `REST` keeps
 * city, state and zip for the form and for the expected order.
 */
const { street: street1, ...REST } = ADDRESS
const FORM = {
  requestSuppliesForm: {
    zeltoId: 'ana',
    versionId: '3',
    questionnaireId: 'supplies',
    firstName: 'Ana',
    lastName: 'Ruiz',
    adaptedOn: null,
    address: { street1, street2: null, ...REST },
    devices: [],
    currentPlanDefinitionName: 'reversal',
  },
}

test('only an id means that supplies are ordered; until then all that was typed stays for a day', async () => {
  // The first order is answered with a null id and the second with a real one. A null id must
  // count as a failure although the request itself went through.
  const ids = [null, 'order']
  let stored: () => unknown = () => ({ data: FORM })
  const { sent, answers } = graphql({
    FetchRequestSupplies: () => stored(),
    CreateSuppliesRequest: () => ({ data: { createSuppliesRequest: { supplyRequestId: ids.shift() } } }),
  })
  // The marketing event fails throughout this test, yet the second order must still end in
  // success.
  jest.spyOn(marketing, 'logCustomEvent').mockRejectedValue(new Error('blocked'))
  const open = async () => {
    const page = <RequestSupplies previousScreenId="/my_supply_shipments" />
    const opened = renderScreen(page, { state: { user }, answers })
    await settle(50)
    return opened
  }
  await open()
  await press('Change')
  fireEvent.changeText(screen.getByLabelText('Street Address'), '9 Old Street')
  screen.unmount()
  // Opens the page as if 25 hours had passed, which is more than the day for which a draft is
  // kept. The street typed before must be gone, so the next opening can show the stored `3 Back
  // Street` and not `9 Old Street`. The clock is restored before lancets are ticked, so that this
  // newer draft gets the real time.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 25 * 60 * 60_000)
  await open()
  clock.mockRestore()
  await press('Lancets', 'checkbox')
  screen.unmount()

  stored = correctTo('3 Back Street')
  await open()
  screen.getByText('3 Back Street')
  await press('Change')
  fireEvent.changeText(screen.getByLabelText('Street Address'), '2 Side Street')
  // From here on a request for the form fails, so what stays on the page after the failed order
  // can't come from a fresh answer.
  stored = () => new TypeError()
  await press('Submit')
  screen.getByText('There was an error submitting the request form, please try again')
  screen.unmount()

  stored = correctTo('3 Back Street')
  const opened = await open()
  // After the page is opened again the old error is gone, but the typed street is still there for
  // another try.
  expect(screen.queryByText('There was an error submitting the request form, please try again')).toBeNull()
  expect(screen.getByLabelText('Street Address')).toHaveDisplayValue('2 Side Street')
  await press('Submit')
  // A return to the app must not replace the confirmation with the form.
  await returnToApp(opened)
  screen.getByText("You're all set!")
  const requestData: SuppliesRequestData = {
    questionnaireId: 'supplies',
    zeltoId: 'ana',
    versionId: 'of 3 Back Street',
    lancets: true,
    street1: '2 Side Street',
    street2: '',
    ...REST,
    makeDefault: true,
  }
  // Both orders are equal: the failure lost neither the lancets, which were ticked two openings
  // earlier, nor the typed street. The version is that of the corrected record, although the
  // street is the patient's own.
  expect(sent.CreateSuppliesRequest).toEqual([{ requestData }, { requestData }])
})

/**
 * Counts up from 100, clear of the ids 7 and 8 that other tests use, so no draft or order of one
 * test shows up in another.
 */
let patients = 100

/** A form in which another patient has chosen lancets. */
const openWithLancets = async () => {
  let stored: () => unknown = () => ({ data: FORM })
  // Orders fail by default, because the answer has a null id.
  let order: () => unknown = () => ({ data: { createSuppliesRequest: { supplyRequestId: null } } })
  const { sent, answers } = graphql({
    FetchRequestSupplies: () => stored(),
    CreateSuppliesRequest: () => order(),
  })
  const opened = renderScreen(<RequestSupplies previousScreenId="/my_supply_shipments" />, {
    state: { user: { ...user, userId: ++patients } },
    answers,
  })
  await settle(50)
  await press('Lancets', 'checkbox')
  return {
    sent,
    // Sets the answer before the return to the app, as that return is what makes the page ask for
    // the form again.
    comeBack: async (answer: typeof stored) => {
      stored = answer
      await returnToApp(opened)
    },
    isChosen: () => screen.getByRole('checkbox', { name: 'Lancets' }).props.accessibilityState?.checked,
    /** Gives the function that lets the next order fail. */
    holdOrder: () => {
      // Remembers the failing answer and puts an open promise in its place. `end` gets its real
      // function when the order is sent, so the returned function has to be called after Submit;
      // before that it would release nothing. It then restores the immediate failure for later
      // orders.
      const fail = order
      let end = () => {}
      order = () => new Promise(resolve => (end = () => resolve(fail())))
      return async () => {
        end()
        order = fail
        await settle(50)
      }
    },
  }
}

/** With each correction the record gets another version. */
const correctTo = (street: string) => () => {
  const form = FORM.requestSuppliesForm
  const address = { ...form.address, street1: street }
  return { data: { requestSuppliesForm: { ...form, address, versionId: `of ${street}` } } }
}

test('an address that staff have corrected shows at the return to the app; else the form stays as it is', async () => {
  const { sent, comeBack, isChosen, holdOrder } = await openWithLancets()
  // Neither a failed reload nor one with the same record may clear the ticked lancets.
  await comeBack(() => new TypeError())
  await comeBack(() => ({ data: FORM }))
  expect(isChosen()).toBe(true)
  await comeBack(correctTo('2 Side Street'))
  screen.getByText('2 Side Street')
  expect(isChosen()).toBe(true)

  // Neither a late answer nor another return changes what was submitted.
  let answerLate = () => {}
  // The request for the form stays open until `answerLate` is called, which happens after Submit.
  // The street `3 Back Street` then arrives while the order is on its way, and must not appear.
  await comeBack(() => new Promise(resolve => (answerLate = () => resolve(correctTo('3 Back Street')()))))
  const fail = holdOrder()
  await press('Submit')
  answerLate()
  await settle(50)
  // Counted after the late answer, so that the check below proves that the next return to the app
  // sends no request at all while the order is pending.
  const count = sent.FetchRequestSupplies!.length
  await comeBack(correctTo('3 Back Street'))
  // The fields are locked meanwhile, and hidden from screen readers.
  expect(screen.queryByText('2 Side Street')).toBeNull()
  screen.getByText('2 Side Street', { includeHiddenElements: true })
  expect(sent.FetchRequestSupplies).toHaveLength(count)
  await fail()
  expect(isChosen()).toBe(true)
})

test('once staff have removed the address, there are fields for another one', async () => {
  const { comeBack } = await openWithLancets()
  // The form had an address when it opened, and the reload brings null. The button that changes an
  // address must go, as there is none left to change.
  await comeBack(() => ({ data: { requestSuppliesForm: { ...FORM.requestSuppliesForm, address: null } } }))
  expect(screen.queryByRole('button', { name: 'Change' })).toBeNull()
})

test('an order that failed goes to the corrected address at the next try, unless another one was typed for it', async () => {
  const { sent, comeBack, isChosen, holdOrder } = await openWithLancets()
  const fail = holdOrder()
  await press('Submit')
  // The correction comes while the order is pending, and shows once that order has failed.
  await comeBack(correctTo('2 Side Street'))
  await fail()
  screen.getByText('2 Side Street')
  screen.getByText('There was an error submitting the request form, please try again')
  expect(isChosen()).toBe(true)
  await press('Submit')
  await comeBack(correctTo('3 Back Street'))
  await press('Change')
  fireEvent.changeText(screen.getByLabelText('Street Address'), '4 Own Street')
  await press('Submit')
  await comeBack(correctTo('5 High Street'))
  await press('Submit')
  const orders = sent.CreateSuppliesRequest!.map(({ requestData }) => requestData as SuppliesRequestData)
  // The rows trace the four tries. The first has the original street and version `3`, and the
  // second takes over the correction for both. In the third the typed street wins, but the version
  // is still that of the latest record. The fourth keeps `4 Own Street` although staff have
  // corrected the address again, and just its version moves on to `of 5 High Street`.
  expect(orders.map(({ street1, versionId, lancets }) => [street1, versionId, lancets])).toEqual([
    ['1 Main Street', '3', true],
    ['2 Side Street', 'of 2 Side Street', true],
    ['4 Own Street', 'of 3 Back Street', true],
    ['4 Own Street', 'of 5 High Street', true],
  ])
})

test('who opened another tab before the supplies were ordered learns of it in a new form, once', async () => {
  const { sent, answers } = graphql({
    FetchRequestSupplies: FORM,
    CreateSuppliesRequest: { createSuppliesRequest: { supplyRequestId: 'order' } },
  })
  // The default creates a new visible context at each opening, so hiding the first page has no
  // effect on the later ones.
  const open = async (
    screenContext = createScreenContext({ key: 'form', name: 'Form', isVisible: true }),
  ) => {
    const form = (
      <ScreenContext.Provider value={screenContext}>
        <RequestSupplies previousScreenId="/my_supply_shipments" />
      </ScreenContext.Provider>
    )
    renderScreen(form, { state: { user }, answers })
    await settle(50)
    return screenContext
  }
  const { isVisible } = await open()
  await press('Lancets', 'checkbox')
  // Pressed directly and not with `press`, which would wait for the answer. The page has to be
  // hidden before the order ends, so that its success isn't yet seen.
  fireEvent.press(screen.getByRole('button', { name: 'Submit' }))
  act(() => isVisible.set(false))
  await settle(50)
  screen.unmount()

  // The first opening shows the success and uses it up. The second offers the form again, and the
  // single recorded order proves that neither has sent another.
  await open()
  screen.getByText("You're all set!")
  screen.unmount()
  await open()
  screen.getByRole('button', { name: 'Submit' })
  expect(sent.CreateSuppliesRequest).toHaveLength(1)
})

const KIT_FORM = {
  questionnaire: {
    fhirJson: '{}',
    initialAnswers: Object.entries(ADDRESS).map(([part, answer]) => ({
      linkId: `shippingAddress.${part}`,
      answer,
    })),
  },
}

test('a stored state that is not in the list shows; a blank is no street, and none is sent around one', async () => {
  const address = { ...FORM.requestSuppliesForm.address, state: 'AE' }
  const { sent, answers } = graphql({
    FetchRequestSupplies: { requestSuppliesForm: { ...FORM.requestSuppliesForm, address } },
    CreateSuppliesRequest: { createSuppliesRequest: { supplyRequestId: 'order' } },
  })
  renderScreen(<RequestSupplies />, { state: { user: { ...user, userId: ++patients } }, answers })
  await settle(50)
  await press('Lancets', 'checkbox')
  await press('Change')
  screen.getByRole('button', { name: 'State, AE' })
  // The first street is blank and must raise the error without sending an order. The second has
  // spaces around it and is sent trimmed, so one order is recorded for two presses.
  for (const street of ['  ', ' 2 Side Street ']) {
    fireEvent.changeText(screen.getByLabelText('Street Address'), street)
    await settle(50)
    await press('Submit')
    expect(screen.queryAllByText('Street Address is required')).toHaveLength(street.trim() ? 0 : 1)
  }
  const orders = sent.CreateSuppliesRequest!.map(({ requestData }) => requestData as SuppliesRequestData)
  expect(orders.map(({ street1, state }) => [street1, state])).toEqual([['2 Side Street', 'AE']])
})

const SUPPLIES = <RequestSupplies previousScreenId="/my_supply_shipments" />
const ERROR = 'There was an error submitting the request form, please try again'

test.each([
  {
    pageOf: () => SUPPLIES,
    button: 'Submit',
    title: 'Request Supplies',
    placed: { createSuppliesRequest: { supplyRequestId: 'order' } },
    success: 'Your order will ship within 1 business day. Tracking info will be emailed once it does.',
  },
  {
    // The device remembers for which step a kit was ordered.
    pageOf: (person: number) => <StarterKit patientActionId={`step ${person}`} />,
    button: 'Place Your Order',
    title: 'Order Your Starter Kit',
    placed: { createQuestionnaireResponse: { id: 'order' } },
    success:
      "Your order will ship within one business day and arrive in 3-5 business days. You'll be emailed tracking info once it ships.",
  },
])(
  'a banner tells what became of an order only if its page is not on show: $title',
  async ({ pageOf, button, title, placed, success }) => {
    const banner = `${title}: ${ERROR}`
    // Each order replaces `respond` with the resolver of its own promise, so the test decides when
    // the latest order ends and with what answer.
    let respond = (_answer: unknown) => {}
    const order = () => new Promise(resolve => (respond = resolve))
    const { answers } = graphql({
      FetchRequestSupplies: FORM,
      CreateSuppliesRequest: order,
      FetchFhirQuestionnaire: KIT_FORM,
      CreateFhirQuestionnaireResponse: order,
    })
    const open = async (userId: number) => {
      const { isVisible, ...context } = createScreenContext({ key: 'form', name: 'Form', isVisible: true })
      const { store } = renderScreen(
        <ScreenContext.Provider value={{ isVisible, ...context }}>{pageOf(userId)}</ScreenContext.Provider>,
        { state: { user: { ...user, userId } }, answers },
      )
      await settle(50)
      return { isVisible, store, alerts: () => store.getState().alerts.errors }
    }
    const send = async () => {
      // The starter kit has no such checkbox. For supplies the tick survives a failed order, and
      // another press would remove it, so it is pressed just when it isn't ticked.
      const lancets = screen.queryByRole('checkbox', { name: 'Lancets' })
      if (lancets && !lancets.props.accessibilityState?.checked) await press('Lancets', 'checkbox')
      await press(button)
    }
    const end = async (answer: unknown = new TypeError()) => {
      respond(answer)
      // The form shows the error after the first, and the banner comes in the second.
      for (const ms of [50, 300]) await settle(ms)
    }

    // The form itself shows the error.
    const first = await open(++patients)
    await send()
    // The page is hidden and shown again while the order is pending. What counts is whether it is
    // on show when the order ends, so no banner may appear.
    act(() => first.isVisible.set(false))
    act(() => first.isVisible.set(true))
    await end()
    screen.getByText(ERROR)
    expect(first.alerts()).toEqual([])

    // It does so later, too, after another tab was open.
    await send()
    // This time the page is hidden at the end of the order. The banner appears, and the form still
    // has the error when the page comes back.
    act(() => first.isVisible.set(false))
    await end()
    expect(first.alerts()).toEqual([banner])
    act(() => first.isVisible.set(true))
    screen.getByText(ERROR)

    await send()
    screen.unmount()
    await end()
    expect(first.alerts()).toEqual([banner, banner])
    // The failure ended after the page was gone. The first new page shows the error once, and the
    // one after it starts without it.
    for (const errors of [1, 0]) {
      await open(patients)
      expect(screen.queryAllByText(ERROR)).toHaveLength(errors)
      screen.unmount()
    }

    // With the page on show the confirmation is enough, so no success is added to the alerts. With
    // the page gone, the banner tells of the success. Each round has its own patient, because the
    // order of the first would otherwise still be remembered.
    for (const isOnShow of [true, false]) {
      const { store } = await open(++patients)
      await send()
      if (!isOnShow) screen.unmount()
      await end({ data: placed })
      expect(store.getState().alerts).toEqual({ errors: [], successes: isOnShow ? [] : [success] })
      if (isOnShow) screen.unmount()
    }

    // The next person on the phone.
    const last = await open(++patients)
    await send()
    screen.unmount()
    // The logout comes before the answer, so the outcome must not reach whoever uses the phone
    // next.
    act(() => void last.store.dispatch(logoutRequest()))
    await end()
    expect(last.alerts()).toEqual([])
  },
)

test('a day after an order the page offers the form again, also if it was never closed', async () => {
  const { answers } = graphql({
    FetchRequestSupplies: FORM,
    CreateSuppliesRequest: { createSuppliesRequest: { supplyRequestId: 'order' } },
  })
  const state = { user: { ...user, userId: ++patients } }
  const clock = jest.spyOn(Date, 'now')
  // The hours add up, because `Date.now()` already returns the time set by the previous call.
  // After the second order 23 and then 2 hours pass, which makes 25.
  const passHours = (hours: number) => clock.mockReturnValue(Date.now() + hours * 60 * 60_000)
  const order = async () => {
    const opened = renderScreen(SUPPLIES, { state, answers })
    await settle(50)
    await press('Lancets', 'checkbox')
    fireEvent.press(screen.getByRole('button', { name: 'Submit' }))
    return opened
  }

  // The page closes before its order ends, so the success is stored unseen. After 25 hours it is
  // too old to show, and the second `order()` can work only if the form is there again.
  await order()
  screen.unmount()
  await settle(50)
  passHours(25)
  const opened = await order()
  await settle(50)
  // At 23 hours the open page still confirms the order. At 25 a return to the app brings the form
  // back, with the earlier choice of lancets cleared.
  passHours(23)
  await returnToApp(opened)
  screen.getByText("You're all set!")
  passHours(2)
  await returnToApp(opened)
  expect(screen.getByRole('checkbox', { name: 'Lancets' })).not.toBeChecked()
  clock.mockRestore()
})

test('the form for a starter kit stays while everything else is loaded anew', async () => {
  const { sent, answers } = graphql({ FetchFhirQuestionnaire: KIT_FORM })
  renderScreen(<StarterKit patientActionId="step" />, { state: { user }, answers })
  await settle(50)
  // Resetting the cache would normally make active queries run again. The single recorded request
  // shows that the form isn't one of them.
  await act(() => graphqlClient.cache.reset())
  await settle(50)
  screen.getByRole('button', { name: 'Place Your Order' })
  expect(sent.FetchFhirQuestionnaire).toHaveLength(1)
})

test('a starter kit whose step could not be completed is not ordered again', async () => {
  const { sent, answers } = graphql({
    FetchFhirQuestionnaire: KIT_FORM,
    CreateFhirQuestionnaireResponse: { createQuestionnaireResponse: { id: 'order' } },
  })
  // `spyOn` returns the existing spy if an earlier test has left one, so its calls are cleared
  // before the exact list is compared.
  const logEvent = jest.spyOn(marketing, 'logCustomEvent').mockClear()
  const completion = 'PATCH /api/v1/patients/actions/step/completions'
  let status = 503
  /** The list of actions must hear of it last, or it would load the step while that is still open. */
  const heard: string[] = []
  // The short wait exposes a wrong order: if the list were told without waiting for the back end,
  // `list` would be recorded first.
  const complete = async () => {
    await wait(5)
    heard.push(`back end: ${status}`)
    return refusal(status, {})()
  }
  const onCompleted = jest.fn(() => void heard.push('list'))
  const open = async () => {
    renderScreen(<StarterKit patientActionId="step" onCompleted={onCompleted} />, {
      state: { user },
      answers: { ...answers, [completion]: complete },
    })
    await settle(50)
  }
  // The callback throws the first time, which must not spoil the confirmation of the order.
  onCompleted.mockImplementationOnce(() => {
    heard.push('list')
    throw new Error('The list is gone')
  })
  await open()
  await press('Place Your Order')
  screen.getByText("You're all set!")
  expect(logEvent.mock.calls).toEqual([['starter_kit_ordered']])
  screen.unmount()

  // The first completion got a 503. Opening the page again must repeat the completion alone,
  // confirm the kit and tell the list once more, without a second order.
  status = 200
  await open()
  screen.getByText("You're all set!")
  await waitFor(() => expect(heard).toEqual(['back end: 503', 'list', 'back end: 200', 'list']))
  screen.unmount()

  // Another order is a new one.
  await open()
  screen.getByRole('button', { name: 'Place Your Order' })
  expect(sent.CreateFhirQuestionnaireResponse).toHaveLength(1)
  // Lets pending updates finish inside `act` before the test ends.
  await act(async () => {})
})

test('an order without a known action is remembered only for the person who has placed it', async () => {
  const { answers } = graphql({
    FetchFhirQuestionnaire: KIT_FORM,
    CreateFhirQuestionnaireResponse: { createQuestionnaireResponse: { id: 'order' } },
  })
  const open = async (person: object) => {
    renderScreen(<StarterKit patientActionId={undefined} />, {
      state: { user: { ...user, ...person } },
      answers,
    })
    await settle(50)
  }
  await open({})
  await press('Place Your Order')
  screen.unmount()

  await open({})
  screen.getByText("You're all set!")
  screen.unmount()

  // With no action to tell orders apart, the person has to. The same user sees the confirmation
  // above, while user 8 must get an empty start with the order button.
  await open({ userId: 8, zeltoId: 'ben' })
  expect(screen.getByRole('button', { name: 'Place Your Order' })).toBeTruthy()
})
