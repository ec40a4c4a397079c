/*
 * Renders the result cards through `ContentList` and adds analytics and the "not helpful" button
 * to each. A press on a card sends an event and then passes the content on to `handleOpenContent`.
 * A press on the feedback button records the card's id in state, which flows back into the card as
 * `isSubmitted`. The marks last as long as this component stays mounted, so they survive a change
 * of tab between lists with items, but not the spinner of `SearchResults`.
 */
import {
  trackClickedAssistantCardFeedback,
  trackClickedAssistantResultCard,
} from '@zelto/components/analytics/assistantEvents'
import { messages } from '@zelto/translations/messages'
import { isWindowLg, isWindowXL } from '@zelto/utils/windowSize'
import { type ReactElement, useState } from 'react'
import { useWindowDimensions } from 'react-native'
import { type ContentItem, type OpenContent } from '../discover/ContentItem'
import { ContentList } from '../discover/ContentList'
import { ListCard } from '../discover/ListCard'
import { type TrackingContext } from './TrackingContext'
import { ZeltoAssistantCardFeedback } from './ZeltoAssistantCardFeedback'

interface Props {
  items: ContentItem[]
  tracking: TrackingContext
  cardFeedbackEnabled: boolean
  handleOpenContent: OpenContent
  footer: ReactElement
}

/** The cards with the results under the selected tab. */
export const ResultList = ({ items, tracking, cardFeedbackEnabled, handleOpenContent, footer }: Props) => {
  const { width } = useWindowDimensions()
  // The state is here and not in the cards, because the list unmounts cards that scroll out of view.
  const [unhelpfulIds, setUnhelpfulIds] = useState<string[]>([])
  const renderCard = (item: ContentItem, index: number) => {
    const { id, title, type } = item
    // Only these three fields of the item go into the events, not the whole content.
    const cardAttributes = { id, title, type }
    return (
      <ListCard
        item={item}
        index={index}
        isCompact={!isWindowLg(width) && !isWindowXL(width)}
        analyticsClient={tracking.analyticsClient}
        onOpenContent={(...content) => {
          trackClickedAssistantResultCard({ ...tracking, cardAttributes })
          handleOpenContent(...content)
        }}
        cardFeedback={
          cardFeedbackEnabled ? (
            <ZeltoAssistantCardFeedback
              isSubmitted={unhelpfulIds.includes(id)}
              onSubmit={() => {
                // The updater form builds on the latest list, so two quick presses on different
                // cards both count. Nothing takes an id out again.
                setUnhelpfulIds(ids => [...ids, id])
                // The default text and not the translated one, so the event reads the same in
                // every language.
                const feedbackText = messages.notHelpful.defaultMessage
                trackClickedAssistantCardFeedback({ ...tracking, cardAttributes, feedbackText })
              }}
            />
          ) : undefined
        }
      />
    )
  }
  return (
    <ContentList
      // The list of another tab starts at its top.
      key={tracking.tabNavFilter}
      items={items}
      renderCard={renderCard}
      ListFooterComponent={footer}
    />
  )
}
