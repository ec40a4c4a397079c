/*
 * Renders the start of the safety guidance after a sync: a full ring with a check mark, the title
 * from `syncedTitle`, and a "Next" button.
 */
import { messages } from '@zelto/translations/messages'
import { BottomButton, BottomButtons } from './BottomButtons'
import { InnerContainer, MeterScreen } from './MeterScreen'
import { MeterText, MeterTitle } from './meterTexts'
import { syncedTitle } from './syncedTitle'
import { ZMCircle } from './ZMCircle'

interface Props {
  /**
   * Picks the wording in `syncedTitle`: 0 gives the title without a number, 1 the singular, 2 or
   * more the plural.
   */
  readingsLength: number
  /**
   * Called without arguments, whatever `BottomButton` hands to `onPress`.
   */
  nextScreen: () => void
}

/** Says how many readings a sync has brought, and that guidance for some of them follows. */
export const ZMSyncScreenSafetyFeedbackLanding = ({ readingsLength, nextScreen }: Props) => (
  <MeterScreen>
    <InnerContainer isCentred>
      <ZMCircle isCentred percentDone={100} statusIcon="check" circleAnimationTime={850} checkSpeed={850} />
      <MeterTitle message={syncedTitle(readingsLength)} />
      <MeterText message={messages.meterSyncSafetyFeedbackLandingDescription} />
    </InnerContainer>
    <BottomButtons>
      <BottomButton labelMessage={messages.next} onPress={() => nextScreen()} />
    </BottomButtons>
  </MeterScreen>
)
