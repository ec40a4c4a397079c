import { type SharedValues } from '@zelto/components/context/clients'
import { Collapsible } from '@zelto/components/layout/Collapsible'
import { animationDuration } from '@zelto/platform/animationDuration'
import { hasNativeDriver } from '@zelto/platform/name'
import { memo, useEffect, useState } from 'react'
import { Animated } from 'react-native'
import { ActionCard } from './ActionCard'
import { getCurrentStep, isBusy, isCardShown, isShownAsComplete } from './cardListState'
import { type CardList } from './createCardList'
import { type ActionListEntry, actionsOf } from './SingleAction'
import { toActionCardProps } from './toActionCardProps'
import { CARD_DISTANCE } from './TodayCard'
import { useCardListValue } from './useCardListValue'

const FADE_IN_MS = 1000
const FADE_OUT_MS = 300
const SPACE_BELOW_JOURNEY_CARD = 12

/**
 * Returns an opacity that fades in and out with `isShown`. A card that is shown from the start has its full opacity at once.
 */
const useFade = (isShown: boolean) => {
  const [opacity] = useState(() => new Animated.Value(isShown ? 1 : 0))
  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: isShown ? 1 : 0,
      duration: animationDuration(isShown ? FADE_IN_MS : FADE_OUT_MS),
      useNativeDriver: hasNativeDriver,
    })
    fade.start()
    return () => fade.stop()
  }, [isShown, opacity])
  return opacity
}

interface Props {
  list: CardList
  entry: ActionListEntry
  /** Whether the card of the treatment journey is right above this one. */
  isBelowJourney: boolean
  context?: Partial<SharedValues>
}

/**
 * The card of one entry of the list, which opens and closes with an animation. The component is memoized, since the list
 * renders after each press and whenever another card appears.
 */
export const EntryCard = memo(({ list, entry, isBelowJourney, context }: Props) => {
  const isShown = useCardListValue(list, state => isCardShown(state, entry))
  const isListBusy = useCardListValue(list, isBusy)
  const currentStep = useCardListValue(list, state => getCurrentStep(state, entry))
  const isStepComplete = useCardListValue(list, state =>
    isShownAsComplete(state, actionsOf(entry)[currentStep]!),
  )

  const { actionSeries } = entry
  const cards = actionsOf(entry).map((action, step) => {
    // All steps before the current one are complete. A later one can be, too, if it was completed before its turn.
    const isOtherComplete = step < currentStep || !!action.endDate
    return {
      ...toActionCardProps(action, actionSeries, list),
      isComplete: step === currentStep ? isStepComplete : isOtherComplete,
    }
  })
  const cardProps = {
    isBusy: isListBusy,
    context,
    style: { marginTop: isBelowJourney ? SPACE_BELOW_JOURNEY_CARD : CARD_DISTANCE },
  }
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
