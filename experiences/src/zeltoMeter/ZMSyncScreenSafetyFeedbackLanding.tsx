import { messages } from '@zelto/translations/messages'
import { BottomBar, BottomButton } from './BottomBar'
import { MeterColumn, MeterScreen } from './MeterScreen'
import { MeterText, MeterTitle } from './meterTexts'
import { syncedTitle } from './syncedTitle'
import { ZMCircle } from './ZMCircle'

interface Props {
  readingsLength: number
  nextScreen: () => void
}

/** Says that guidance follows. */
export const ZMSyncScreenSafetyFeedbackLanding = ({ readingsLength, nextScreen }: Props) => (
  <MeterScreen>
    <MeterColumn isCentred>
      <ZMCircle isCentred percentDone={100} statusIcon="check" circleAnimationTime={850} checkSpeed={850} />
      <MeterTitle message={syncedTitle(readingsLength)} />
      <MeterText message={messages.meterSyncSafetyFeedbackLandingDescription} />
    </MeterColumn>
    <BottomBar>
      <BottomButton labelMessage={messages.next} onPress={() => nextScreen()} />
    </BottomBar>
  </MeterScreen>
)
