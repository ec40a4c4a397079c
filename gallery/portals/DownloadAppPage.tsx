/*
 * Shows one of three screens that lead somebody to the app, inside an EnrollmentPage that supplies
 * the login, the user and say. Which screen is shown is state of the page: the query gives the
 * first value, and Choices changes it. The callbacks of the screens end in say, so a press shows a
 * sentence and neither opens a store nor sends a message.
 */
import { ConvertToPatientScreen } from '@zelto/experiences/downloadApp/ConvertToPatientScreen'
import { DownloadAppAOWebScreen } from '@zelto/experiences/downloadApp/DownloadAppAOWebScreen'
import { DownloadAppScreen } from '@zelto/experiences/downloadApp/DownloadAppScreen'
import { isPhoneBrowser } from '@zelto/experiences/insurance/isPhoneBrowser'
import { type ApplicantUser } from '@zelto/wire/enrollment'
import { type ReactNode, useRef, useState } from 'react'
import { EnrollmentPage } from './EnrollmentPage'
import { readProperties } from './readProperties'
import { Choices } from './StandInStrip'

const sayings = {
  onContinue: 'The enrollment goes on in the browser.',
  download: 'The store opens.',
  sendLink: 'A text message with the link goes to the phone.',
}

/** What each screen is for, by its name in the query. */
const SCREENS = {
  download: 'Get the app',
  accelerated: 'Link sent',
  converted: 'Enrolled',
}

type Screen = keyof typeof SCREENS

/**
 * Compares with the object's own keys, so an inherited name such as toString is refused, which the
 * in operator would accept.
 */
const isScreen = (name: unknown): name is Screen => Object.keys(SCREENS).some(each => each === name)

interface Props {
  shown: Screen
  user: ApplicantUser
  say: (text: string) => void
}

const ShownScreen = ({ shown, user: { firstName = '', usualName }, say }: Props) => {
  const query = readProperties(['isMobile', 'showContinue'])
  // A ref keeps the count through the renders that say causes, and also when another screen is
  // chosen, since ShownScreen stays mounted.
  const clicks = useRef(0)
  // A value from the query wins, even false. The browser decides if there is none.
  const isMobile = Boolean(query.isMobile ?? isPhoneBrowser)
  const sendLink = () => say(sayings.sendLink)
  const shared = {
    firstName,
    isMobile,
    onContinue: () => say(sayings.onContinue),
    logDownloadApp: () => say(`Clicks on store badges: ${++clicks.current}`),
  }
  // All three elements are created in each render, but React mounts just the one that is returned.
  const screens: Record<Screen, ReactNode> = {
    download: <DownloadAppScreen {...shared} showContinue={Boolean(query.showContinue)} />,
    accelerated: (
      <DownloadAppAOWebScreen
        {...shared}
        onPrimaryPress={isMobile ? () => say(sayings.download) : sendLink}
      />
    ),
    converted: <ConvertToPatientScreen preferredName={usualName || firstName} onPress={sendLink} />,
  }
  return screens[shown]
}

/** The three pages that send somebody to the app. The query names the first one. */
export const DownloadAppPage = () => {
  const [shown, show] = useState<Screen>(() => {
    const { screen } = readProperties(['screen'])
    return isScreen(screen) ? screen : 'download'
  })
  return (
    <EnrollmentPage
      choices={say => (
        <Choices
          label="Screen"
          choices={SCREENS}
          chosen={shown}
          onChoose={next => {
            show(next as Screen)
            // The last remark was about the screen that is being left.
            say('')
          }}
        />
      )}
    >
      {({ user }, _, say) => <ShownScreen shown={shown} user={user} say={say} />}
    </EnrollmentPage>
  )
}
