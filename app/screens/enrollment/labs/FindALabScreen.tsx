/*
 * Puts `FindALab` on a scrolling page and gives it a name and two ways to go on. `nameOnLabOrder`
 * picks the name from the applicant's record or from the profile in the store. One callback opens
 * the lab locator, the other the modal for people who find no lab.
 */
import { FindALab } from '@zelto/experiences/labs/FindALab'
import { type ScreenProps } from '@zelto/platform/navigation'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { messages } from '@zelto/translations/enrollment'
import { ScrollView, StyleSheet } from 'react-native'
import { navigateToCanNotFindLabModal } from '../../../navigation/modals'
import { navigateTo } from '../../../navigation/router'
import { useMainScreen } from '../../../navigation/screenTracking'
import { LAB_LOCATOR_URL } from '../../../settings'
import { useSelector } from '../../../store/hooks'
import { selectUser } from '../../../store/slices/user'
import { useEnrollmentContext } from '../EnrollmentContext'
import { nameOnLabOrder } from './nameOnLabOrder'

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Theme.backgroundColor },
  content: { padding: Space[6] },
})

/** Tells an applicant how to find a lab for the blood test, and under which name the lab has the order. */
const FindALabScreen = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  const { user } = useEnrollmentContext()
  // Second source for the name: it counts if the record has neither a first nor a last name.
  const { fullName } = useSelector(selectUser)
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <FindALab
        {...nameOnLabOrder(user, fullName)}
        showHeader={false}
        onFindLabClick={() => navigateTo({ id: LAB_LOCATOR_URL })}
        onNoLabClick={() => void navigateToCanNotFindLabModal()}
      />
    </ScrollView>
  )
}
// The title stands in the navigator's bar, while `showHeader={false}` turns off the header of
// `FindALab`. Change the two together.
FindALabScreen.options = { topBar: { visible: true, title: { text: messages.getYourLabsHeader } } }

export default FindALabScreen
