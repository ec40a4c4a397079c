/*
 * Shows the chat input, the coach banner and the image modal in states that depend on the account,
 * the coach and a prepared text. Person creates and binds a store during its first render. Bar
 * sits below it and keeps the sent texts, so what ChatInput hands to sendChatMessage comes back as
 * a line above the input. The banner samples pass their coach through props instead of the store,
 * and ImageModal is shown without Person.
 */
import FooterBar from '@zelto/app/components/layout/FooterBar'
import CoachBanner from '@zelto/app/screens/coaching/CoachBanner'
import { CoachingScreenContext } from '@zelto/app/screens/coaching/CoachingScreenContext'
import ChatInput, { type ChatInputProps } from '@zelto/app/screens/coaching/input/ChatInput'
import ImageModal from '@zelto/app/screens/imageOverlay/ImageModal'
import { createStore } from '@zelto/app/store/createStore'
import { getUserCareTeamSuccess } from '@zelto/app/store/creators/carePlan'
import { bindStore } from '@zelto/app/store/currentStore'
import { PlanDefinitionName } from '@zelto/app/store/plans'
import { initialUserState } from '@zelto/app/store/slices/user'
import { type UserSliceState } from '@zelto/app/store/userState'
import { AppText } from '@zelto/theme/AppText'
import { noop } from '@zelto/utils/noop'
import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Provider } from 'react-redux'
import { type Page } from '../Page'
import { pictures } from '../pictures'

const styles = StyleSheet.create({
  bar: { width: '100%' },
  screen: { width: '100%', height: 480, overflow: 'hidden' },
})

const COACH = { fullname: 'Ana Rivera', photo_url: pictures.person.uri }
const MESSAGE =
  'My fasting glucose was 62 this morning, and I felt shaky. What should I eat before I go for a walk?'
/**
 * The setter does nothing, so the flag stays true here. The sample with a prepared message spreads
 * these fields and adds body.
 */
const OUTSIDE = {
  allowSubTabToResetWhenComponentDisappears: true,
  setAllowSubTabToResetWhenComponentDisappears: noop,
}
const LONG_NAME = 'Maximiliana-Alexandrina Fernández de Córdoba y Villanueva'

interface PersonProps {
  user?: Partial<UserSliceState>
  coach?: typeof COACH
  children: ReactNode
}

/** Gives its children the store of a person with this account and this coach. */
const Person = ({ user, coach, children }: PersonProps) => {
  // The initialiser of useState runs on mount and not on later renders, so changed user or coach
  // props don't rebuild the store. The given user is spread last: APPLICANT replaces the 'patient'
  // account, while DIABETES keeps it and adds a plan.
  const [store] = useState(() => {
    const { store } = createStore({ user: { ...initialUserState, accountType: 'patient', ...user } })
    // Without a coach nothing is dispatched, and the care team stays as createStore left it.
    if (coach) store.dispatch(getUserCareTeamSuccess({ permanent_coach: coach }))
    // Bound here and not in an effect, because effects run only after the children have rendered.
    bindStore(store)
    return store
  })
  return (
    <Provider store={store}>
      <FooterBar>
        <View style={styles.bar}>{children}</View>
      </FooterBar>
    </Provider>
  )
}

/**
 * The const assertion keeps the literal type 'applicant', which would otherwise widen to string.
 */
const APPLICANT = { accountType: 'applicant' } as const
const DIABETES = { currentPlanDefinition: { name: { value: PlanDefinitionName.DiabetesManagement } } }

const Bar = (props: Omit<ChatInputProps, 'sendChatMessage'>) => {
  // Texts are only added at the end, so the index is a stable key, even when two texts are equal.
  // The updater form appends to the latest list if several texts arrive before a render.
  const [sent, setSent] = useState<string[]>([])
  return (
    <>
      {sent.map((text, index) => (
        <AppText key={index}>{text}</AppText>
      ))}
      <ChatInput {...props} sendChatMessage={text => setSent(before => [...before, text])} />
    </>
  )
}

/**
 * An undefined user leaves Person with its default patient, which is how the long name sample
 * reaches the second parameter.
 */
const banner = (user?: Partial<UserSliceState>, fullname = COACH.fullname) => (
  <Person user={user}>
    <CoachBanner isVisible coach={{ fullname, photoUrl: COACH.photo_url }} />
  </Person>
)

export const chatInput: Page = {
  title: 'App: input of the chat, coach, photo',
  largestFont: 1.4,
  samples: {
    ChatInput: () => (
      <Person coach={COACH}>
        <Bar displayCoachBanner />
      </Person>
    ),
    'ChatInput: before the coach is known': () => (
      <Person>
        <Bar />
      </Person>
    ),
    'ChatInput: with a message to send': () => (
      <CoachingScreenContext value={{ ...OUTSIDE, body: MESSAGE }}>
        <Person coach={COACH}>
          <Bar />
        </Person>
      </CoachingScreenContext>
    ),
    'ChatInput: an option has to be chosen first': () => (
      <Person coach={COACH}>
        <Bar disabled />
      </Person>
    ),
    'ChatInput: of an applicant': () => (
      <Person user={APPLICANT}>
        <Bar />
      </Person>
    ),
    CoachBanner: () => banner(),
    'CoachBanner: a long name': () => banner(undefined, LONG_NAME),
    'CoachBanner: on the diabetes plan': () => banner(DIABETES),
    'CoachBanner: of an applicant': () => banner(APPLICANT),
    ImageModal: () => (
      <View style={styles.screen}>
        <ImageModal uri={pictures.good.uri} />
      </View>
    ),
  },
}
