/*
 * Renders the whole final steps screen with a fake GraphQL client and checks which texts appear
 * and where links lead. Each test passes a query function, and props where it needs them, to
 * `show`, which waits for the load to settle and returns the `pushLink` mock.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { designTokens } from '@zelto/tokens/designTokens'
import { type GraphQLClient } from '@zelto/utils/graphql'
import { type ComponentProps } from 'react'
import { Linking } from 'react-native'
import { EnrollmentDefaults } from '../contexts/EnrollmentContext'
import { EnrollmentFinalStepsScreen } from './EnrollmentFinalStepsScreen'

// Otherwise the cards would go on fading in after the tests.
beforeEach(() => void jest.useFakeTimers())

/**
 * The test's own props are spread last and replace the defaults. The modal renders nothing, so its
 * content can't be found by these tests.
 */
const show = async (
  query: () => Promise<object>,
  own?: Partial<ComponentProps<typeof EnrollmentFinalStepsScreen>>,
) => {
  const pushLink = jest.fn()
  // Holds just a cache reset and the query. The cast hides the rest from the type checker, so code
  // that uses another member of the client would fail here.
  const gqlClient = { cache: { reset: jest.fn() }, query } as unknown as GraphQLClient
  render(
    <ZeltoContext theme={designTokens.base} zeltoId="me" gqlClient={gqlClient}>
      <EnrollmentFinalStepsScreen
        enrollment={EnrollmentDefaults}
        epGet={async () => undefined}
        ModalComponent={() => null}
        pushLink={pushLink}
        onTextLinkPress={jest.fn()}
        onDownloadAppPress={jest.fn()}
        {...own}
      />
    </ZeltoContext>,
  )
  // Lets the query's promise settle and React apply the updates. Without it, the tests would look
  // at the screen while it is still loading.
  await act(async () => {})
  return pushLink
}

/**
 * Makes one card per link. The link doubles as the card's id, so the links should differ. Without
 * arguments the list of cards is empty.
 */
const withActions =
  (...links: string[]) =>
  async () => ({
    data: {
      seriesList: [],
      actions: {
        oneTimeActions: links.map(ctaLink => ({
          patientActionId: ctaLink,
          actionContentId: ctaLink,
          type: 'checkmark',
          title: ctaLink,
          ctaLink,
          ctaLabel: `Open ${ctaLink}`,
        })),
      },
    },
  })

const userOf = (user: object) => ({ enrollment: { ...EnrollmentDefaults, user } })
const BANNER = 'Download the Zelto App for the full experience'
const ADVISOR = /with our enrollment team/
/**
 * `queryByText` throws if several elements match, so each pattern has to fit at most one text on
 * the screen.
 */
const SUPPORT = /^Please/

// In the first case "Jo" wins over "Jordan". In the second the empty first name counts as unknown.
// With both flags on, neither the advisor nor the support line remains.
test.each([
  [userOf({ firstName: 'Jordan', usualName: 'Jo' }), ['Welcome, Jo!', SUPPORT]],
  [userOf({ firstName: '' }), ['Welcome!', SUPPORT]],
  [{ isAcceleratedOnboarding: true }, ['Welcome!', BANNER, SUPPORT]],
  [{ isSkippingIntakeCall: true }, ['Welcome!', 'Questions?', ADVISOR]],
  [{ isSkippingIntakeCall: true, isAcceleratedOnboarding: true }, ['Welcome!', BANNER, 'Questions?']],
])('%j: %j', async (own, texts) => {
  await show(withActions(), own)
  // Filtering the full list also proves that the other texts are absent. It keeps this order, so
  // the expected texts must follow it.
  const all = ['Welcome, Jo!', 'Welcome!', BANNER, 'Questions?', ADVISOR, SUPPORT]
  expect(all.filter(text => screen.queryByText(text))).toEqual(texts)
})

test('a step leads to a page of the portal, or out of it', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined)
  const [own, other] = ['/enrollment/rovivi-profile', 'https://www.example.com/lab']
  const pushLink = await show(withActions(own!, other!))
  for (const link of [own, other]) fireEvent.press(screen.getByText(`Open ${link}`))
  // Comparing all calls shows that each link took one route only: the path starting with "/" went
  // to `pushLink`, the full address to `Linking`.
  expect(pushLink.mock.calls).toEqual([[own]])
  expect(openURL.mock.calls).toEqual([[other]])
})

// The query rejects, yet the loading state must end, or the callouts would go on waiting for the
// cards.
test('progress is shown although the next steps can’t be loaded', async () => {
  await show(() => Promise.reject(new Error('Offline')), { showStreamlinedEnrollment: true })
  expect(screen.getByText('Your Basic Information is complete')).toBeTruthy()
  expect(screen.queryByText('Check the status of your tasks below.')).toBeNull()
})
