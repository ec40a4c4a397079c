import { Collapsible } from '@zelto/components/layout/Collapsible'
import { Callout } from '@zelto/components/notices/Callout'
import { messages } from '@zelto/translations/messages'
import { type CardList } from './createCardList'
import { CARD_DISTANCE } from './TodayCard'

/** After it has closed, so that the page has its new height. */
const SCROLL_AFTER_MS = 100

interface Props {
  list: CardList
  isShown: boolean
}

export const ErrorCallout = ({ list, isShown }: Props) => (
  <Collapsible isExpanded={isShown}>
    <Callout
      intent="danger"
      title={messages.actionCardListErrorTitle}
      description={messages.actionCardListErrorDescription}
      secondaryActionProps={{
        labelMessage: messages.actionCardListErrorButton,
        onPress: () => list.dispatch({ type: 'retried' }),
      }}
      style={{ marginTop: CARD_DISTANCE }}
    />
  </Collapsible>
)

/** Both of its buttons lead to the new habit. */
export const NewHabitCallout = ({ list, isShown }: Props) => {
  const close = () => void list.dispatch({ type: 'newHabitSeen' })
  const scrollToHabits = () => {
    if (!isShown) setTimeout(() => list.surroundings.current.scrollToRoviviyHabits?.(), SCROLL_AFTER_MS)
  }
  return (
    <Collapsible isExpanded={isShown} onAnimationEnd={scrollToHabits}>
      <Callout
        intent="success"
        title={messages.newHHTitle}
        description={messages.newHHDescription}
        primaryActionProps={{ labelMessage: messages.newHHButtonLabel, onPress: close }}
        secondaryActionProps={{ labelMessage: messages.dismiss, onPress: close }}
        style={{ marginTop: CARD_DISTANCE }}
      />
    </Collapsible>
  )
}
