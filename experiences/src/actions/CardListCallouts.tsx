import { Collapsible } from '@zelto/components/layout/Collapsible'
import { Callout } from '@zelto/components/notices/Callout'
import { messages } from '@zelto/translations/messages'
import { type CardList } from './createCardList'
import { CARD_DISTANCE } from './TodayCard'

/** Gives the screen time to get its new height after the callout has closed. */
const SCROLL_DELAY_MS = 100

interface Props {
  list: CardList
  isShown: boolean
}

/** Says that the actions couldn't be loaded or sent, with a button to try again. */
export const ErrorCallout = ({ list, isShown }: Props) => (
  <Collapsible isExpanded={isShown}>
    <Callout
      intent="danger"
      title={messages.actionCardListErrorTitle}
      description={messages.actionCardListErrorDescription}
      secondaryActionProps={{ labelMessage: messages.actionCardListErrorButton, onPress: list.retry }}
      style={{ marginTop: CARD_DISTANCE }}
    />
  </Collapsible>
)

/** Says that the patient has a new healthy habit. Both of its buttons close it, and the screen then scrolls to the habits. */
export const NewHabitCallout = ({ list, isShown }: Props) => {
  const scrollToHabits = () => setTimeout(() => list.host.current.scrollToRoviviyHabits?.(), SCROLL_DELAY_MS)
  return (
    <Collapsible isExpanded={isShown} onAnimationEnd={() => !isShown && scrollToHabits()}>
      <Callout
        intent="success"
        title={messages.newHHTitle}
        description={messages.newHHDescription}
        primaryActionProps={{ labelMessage: messages.newHHButtonLabel, onPress: list.dismissNewHabit }}
        secondaryActionProps={{ labelMessage: messages.dismiss, onPress: list.dismissNewHabit }}
        style={{ marginTop: CARD_DISTANCE }}
      />
    </Collapsible>
  )
}
