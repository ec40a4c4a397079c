import { messages } from '@zelto/translations/messages'
import { MeterRing, MeterText, MeterTitle } from './MeterHeader'
import { BottomBar, BottomButton, MeterColumn, MeterScreen } from './MeterScreen'
import { syncedTitle } from './syncedTitle'

interface Props {
  readingsLength: number
  nextScreen: () => void
}

/** Says that guidance follows. */
export const ZMSyncScreenSafetyFeedbackLanding = ({ readingsLength, nextScreen }: Props) => (
  <MeterScreen>
    <MeterColumn isCentred>
      <MeterRing isCentred percentDone={100} statusIcon="check" circleAnimationTime={850} checkSpeed={850} />
      <MeterTitle message={syncedTitle(readingsLength)} />
      <MeterText message={messages.meterSyncSafetyFeedbackLandingDescription} />
    </MeterColumn>
    <BottomBar>
      <BottomButton labelMessage={messages.next} onPress={() => nextScreen()} />
    </BottomBar>
  </MeterScreen>
)
