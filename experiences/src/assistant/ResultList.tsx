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
import { type ResultFacts } from './ResultFacts'
import { ZeltoAssistantCardFeedback } from './ZeltoAssistantCardFeedback'

interface Props {
  items: ContentItem[]
  facts: ResultFacts
  cardFeedbackEnabled: boolean
  handleOpenContent: OpenContent
  footer: ReactElement
}

/** The results under a tab. Another tab begins at its top. */
export const ResultList = ({ items, facts, cardFeedbackEnabled, handleOpenContent, footer }: Props) => {
  const { width } = useWindowDimensions()
  // Kept here, since cards go when they scroll out of view.
  const [unhelpfulIds, setUnhelpfulIds] = useState<string[]>([])
  const renderCard = (item: ContentItem, index: number) => {
    const { id, title, type } = item
    const cardAttributes = { id, title, type }
    return (
      <ListCard
        item={item}
        index={index}
        isCompact={!isWindowLg(width) && !isWindowXL(width)}
        analyticsClient={facts.analyticsClient}
        onOpenContent={(...content) => {
          trackClickedAssistantResultCard({ ...facts, cardAttributes })
          handleOpenContent(...content)
        }}
        cardFeedback={
          cardFeedbackEnabled ? (
            <ZeltoAssistantCardFeedback
              isSubmitted={unhelpfulIds.includes(id)}
              onSubmit={() => {
                setUnhelpfulIds(ids => [...ids, id])
                const feedbackText = messages.notHelpful.defaultMessage
                trackClickedAssistantCardFeedback({ ...facts, cardAttributes, feedbackText })
              }}
            />
          ) : undefined
        }
      />
    )
  }
  return (
    <ContentList
      key={facts.tabNavFilter}
      items={items}
      renderCard={renderCard}
      ListFooterComponent={footer}
    />
  )
}
