/*
 * Greets applicants and points them to the website, once their enrollment statuses have been asked
 * for again. Mounting the screen dispatches the refresh, while the enrollment context supplies
 * both the flag that switches between the loading overlay and the page, and the user whose first
 * name goes into the greeting. The screen keeps no state of its own, so what it shows changes only
 * with the context.
 */
import { Heading1, Heading4 } from '@zelto/components/text/textFamily'
import { type ScreenProps } from '@zelto/platform/navigation'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { GutterView } from '@zelto/theme/GutterView'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { messages } from '@zelto/translations/messages'
import { useEffect } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { ScreenWidth } from '../../components/layout/ScreenWidth'
import PATabLoadingOverlay from '../../components/notices/PATabLoadingOverlay'
import { ZELTO_WORDMARK } from '../../navigation/screenIds'
import { useTrackScreen } from '../../navigation/screenTracking'
import { useDispatch } from '../../store/hooks'
import { getMoreMenuButton, useMoreMenu } from '../menu/moreMenu'
import { CircleBackground } from '../today/CircleBackground'
import { getGreeting } from '../today/getGreeting'
import { useEnrollmentContext } from './EnrollmentContext'
import { refreshStatuses } from './refreshStatuses'

/**
 * The page style goes on the frame of the scroll view and content on what scrolls inside it, so
 * the vertical padding moves along with the text.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Theme.backgroundColor },
  content: { alignItems: 'center', paddingVertical: Space[7] },
  column: { gap: Space[7] },
  greeting: { color: Colors.oxygenBlue700 },
  centred: { textAlign: 'center' },
})

/** The only screen of applicants whose enrollment goes on at the website. Tells them to log in there. */
const ApplicantWebRedirect = ({ componentId }: ScreenProps) => {
  useTrackScreen(componentId)
  useMoreMenu(componentId)
  const dispatch = useDispatch()
  const { user, isRetrievingStatus } = useEnrollmentContext()
  // Runs on mount, as dispatch stays the same between renders. The void matters: an effect may
  // return only a cleanup function or nothing, and not the result of a dispatch. It also has to
  // stay above the early return below, since React needs the same hooks in each render.
  useEffect(() => void dispatch(refreshStatuses('ApplicantWebRedirect')), [dispatch])
  if (isRetrievingStatus) return <PATabLoadingOverlay />
  // The user may be absent, in which case getGreeting gets an undefined nickname. The heading is
  // left out if no greeting comes back.
  const greeting = getGreeting({ nickname: user?.firstName })
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <ScreenWidth>
        <CircleBackground />
        <GutterView fills={false} style={styles.column}>
          {greeting && <Heading1 message={greeting} style={styles.greeting} />}
          <AppText message={messages.completeApplication} style={styles.centred} />
          <Heading4 message={messages.loginWithWeb} />
          <AppText type="explanatory" message={messages.completeForAccess} />
          <AppText type="explanatory" message={messages.contactSupport} />
        </GutterView>
      </ScreenWidth>
    </ScrollView>
  )
}
ApplicantWebRedirect.options = {
  topBar: {
    visible: true,
    // That of the circle behind the greeting.
    background: Colors.oxygenBlue100,
    title: { component: { name: ZELTO_WORDMARK } },
    leftButtons: [getMoreMenuButton()],
  },
}

export default ApplicantWebRedirect
