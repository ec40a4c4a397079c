import { Button } from '@zelto/components/buttons/Button'
import { ConvertToPatientScreen } from '@zelto/experiences/downloadApp/ConvertToPatientScreen'
import { DownloadAppAOWebScreen } from '@zelto/experiences/downloadApp/DownloadAppAOWebScreen'
import { DownloadAppScreen } from '@zelto/experiences/downloadApp/DownloadAppScreen'
import { isPhoneBrowser } from '@zelto/experiences/insurance/isPhoneBrowser'
import { type ApplicantUser } from '@zelto/wire/enrollment'
import { type ReactNode, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { EnrollmentPage } from './EnrollmentPage'
import { readProperties } from './readProperties'

const styles = StyleSheet.create({
  choice: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 8,
    margin: 16,
    marginTop: 40,
  },
})

const sayings = {
  onContinue: 'The enrollment goes on in the browser.',
  download: 'The store opens.',
  sendLink: 'A text message with the link goes to the phone.',
}

interface Props {
  user: ApplicantUser
  say: (text: string) => void
}

/** The screen that the query names. The buttons below it lead to the others. */
const Screens = ({ user: { firstName = '', usualName }, say }: Props) => {
  const query = readProperties(['screen', 'isMobile', 'showContinue'])
  const [shown, show] = useState(query.screen)
  const clicks = useRef(0)
  const isMobile = Boolean(query.isMobile ?? isPhoneBrowser)
  const sendLink = () => say(sayings.sendLink)
  const shared = {
    firstName,
    isMobile,
    onContinue: () => say(sayings.onContinue),
    logDownloadApp: () => say(`Clicks on store badges: ${++clicks.current}`),
  }
  const screens: Record<string, ReactNode> = {
    download: <DownloadAppScreen {...shared} showContinue={Boolean(query.showContinue)} />,
    accelerated: (
      <DownloadAppAOWebScreen
        {...shared}
        onPrimaryPress={isMobile ? () => say(sayings.download) : sendLink}
      />
    ),
    converted: <ConvertToPatientScreen preferredName={usualName || firstName} onPress={sendLink} />,
  }
  const key = Object.keys(screens).find(each => each === shown) ?? 'download'
  return (
    <>
      {screens[key]}
      <View role="group" aria-label="Screen" style={styles.choice}>
        {Object.keys(screens).map(each => (
          <Button
            key={each}
            size="small"
            intent="secondary"
            appearance={each === key ? 'solid' : 'outline'}
            labelMessage={each}
            onPress={() => {
              show(each)
              say('')
            }}
          />
        ))}
      </View>
    </>
  )
}

/** The three pages that send somebody to the app. */
export const DownloadAppPage = () => (
  <EnrollmentPage hasCards>{({ user }, _, say) => <Screens user={user} say={say} />}</EnrollmentPage>
)
