/*
 * Fills the locked history tab with two texts and a faded picture. All layout, including the lock
 * and the scrolling, comes from `FacadeScreen`.
 */
import { type ScreenProps } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { HeadingText } from '@zelto/ui-kit/components/text/Text'
import { Flex } from '@zelto/ui-kit/core/layout'
import { tID } from '@zelto/utils/testId'
import { useMainScreen } from '../../../navigation/screenTracking'
import { FacadeScreen } from './FacadeScreen'

const ENROLLMENT_HISTORY_PRIMER_TESTID = 'Enrollment-history-primer'
const ENROLLMENT_HISTORY_BLURB_TESTID = 'Enrollment-history-blurb'

/** The history tab of applicants. They have no history yet, so it tells what patients see there. */
const EnrollmentHistoryScreen = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  // Both texts belong to `primer`, whose height `FacadeScreen` measures to place the picture.
  // Longer texts therefore push the picture down instead of covering it. There are no children, so
  // nothing is drawn in front of the picture.
  return (
    <FacadeScreen
      testID="enrollment-history-container"
      backgroundImgSrc={require('../../../static/images/enrollment/history_facade.png')}
      primer={
        <Flex direction="column" gap={4} paddingTop={4}>
          <HeadingText
            size={2}
            weight="light"
            text={messages.historyPrimer}
            testID={tID(ENROLLMENT_HISTORY_PRIMER_TESTID)}
          />
          <HeadingText
            size={2}
            weight="light"
            text={messages.historyBlurb}
            testID={tID(ENROLLMENT_HISTORY_BLURB_TESTID)}
          />
        </Flex>
      }
    />
  )
}
EnrollmentHistoryScreen.options = { topBar: { visible: false } }

export default EnrollmentHistoryScreen
