import { type SharedValues } from '@zelto/components/context/clients'
import { Collapsible } from '@zelto/components/layout/Collapsible'
import { memo } from 'react'
import { Animated } from 'react-native'
import { ActionCard } from './ActionCard'
import { getCurrentStep, isBusy, isCardShown, isFirstCard, isShownAsComplete } from './cardListState'
import { type CardList } from './createCardList'
import { type ActionListEntry, actionsOf } from './SingleAction'
import { toActionCardProps } from './toActionCardProps'
import { useCardListValue } from './useCardListValue'
import { useFade } from './useFade'

interface Props {
  list: CardList
  entry: ActionListEntry
  context?: Partial<SharedValues>
}

/**
 * The card of one entry of the list, which opens and closes with an animation. The component is memoized, since the list
 * renders after each press and whenever another card appears.
 */
export const EntryCard = memo(({ list, entry, context }: Props) => {
  const isShown = useCardListValue(list, state => isCardShown(state, entry))
  const isFirst = useCardListValue(list, state => isFirstCard(state, entry))
  const isListBusy = useCardListValue(list, isBusy)
  const currentStep = useCardListValue(list, state => getCurrentStep(state, entry))
  const actions = actionsOf(entry)
  const isCurrentStepComplete = useCardListValue(list, state =>
    isShownAsComplete(state, actions[currentStep]!),
  )
  const isStepComplete = (step: number) => {
    if (step === currentStep) return isCurrentStepComplete
    // A later step can be complete, too, if it was completed before its turn.
    return step < currentStep || !!actions[step]!.endDate
  }

  const { actionSeries } = entry
  const cards = actions.map((action, step) => ({
    ...toActionCardProps(action, actionSeries, list),
    isComplete: isStepComplete(step),
  }))
  const cardProps = { isBusy: isListBusy, isFirst, context }
  return (
    <Animated.View style={{ opacity: useFade(isShown) }}>
      <Collapsible isExpanded={isShown} onAnimationEnd={list.revealNext}>
        {actionSeries ? (
          <ActionCard
            key={actionSeries.id}
            actionCardSeries={cards}
            seriesTitle={actionSeries.title}
            currentStep={currentStep}
            {...cardProps}
          />
        ) : (
          <ActionCard actionCardSingle={cards[0]} {...cardProps} />
        )}
      </Collapsible>
    </Animated.View>
  )
})
