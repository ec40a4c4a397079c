import { type SharedValues } from '@zelto/components/context/clients'
import { Collapsible } from '@zelto/components/layout/Collapsible'
import { animationDuration } from '@zelto/platform/animationDuration'
import { hasNativeDriver } from '@zelto/platform/name'
import { memo, useEffect, useState } from 'react'
import { Animated } from 'react-native'
import { ActionCard } from './ActionCard'
import { type CardList } from './createCardList'
import { type ActionListEntry, actionsOf } from './SingleAction'
import { toActionCardProps } from './toActionCardProps'
import { CARD_DISTANCE } from './TodayCard'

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
  isShown: boolean
  /** The index of the action that the card shows: 0, or the current step of a series. */
  step: number
  isStepComplete: boolean
  isBusy: boolean
  /** Whether the entry is a series that has the card of the treatment journey right above it. */
  isBelowJourney: boolean
  context?: Partial<SharedValues>
}

/**
 * The card of one entry of the list, which opens and closes with an animation. The list renders after every press, so the
 * component is memoized: pass no objects or functions that are created in each render.
 */
export const EntryCard = memo((props: Props) => {
  const { list, entry, isShown, step, isStepComplete, isBusy, isBelowJourney, context } = props
  const { actionSeries } = entry
  const cards = actionsOf(entry).map((action, index) => ({
    ...toActionCardProps(action, actionSeries, list),
    // Steps before the current one are complete. A later one can be, too, if it was completed before its turn.
    isComplete: index < step || (index === step ? isStepComplete : !!action.endDate),
  }))
  const style = { marginTop: isBelowJourney ? SPACE_BELOW_JOURNEY_CARD : CARD_DISTANCE }
  return (
    <Animated.View style={{ opacity: useFade(isShown) }}>
      <Collapsible isExpanded={isShown} onAnimationEnd={list.revealNext}>
        {actionSeries ? (
          <ActionCard
            key={actionSeries.id}
            actionCardSeries={cards}
            seriesTitle={actionSeries.title}
            currentStep={step}
            isCompletionDisabled={isBusy}
            context={context}
            style={style}
          />
        ) : (
          <ActionCard
            actionCardSingle={cards[0]}
            isCompletionDisabled={isBusy}
            context={context}
            style={style}
          />
        )}
      </Collapsible>
    </Animated.View>
  )
})
