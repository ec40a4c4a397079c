import { type SharedValues } from '@zelto/components/context/clients'
import { Collapsible } from '@zelto/components/layout/Collapsible'
import { animationDuration } from '@zelto/platform/animationDuration'
import { hasNativeDriver } from '@zelto/platform/name'
import { memo, useEffect, useRef, useState } from 'react'
import { Animated } from 'react-native'
import { ActionCard } from './ActionCard'
import { type CardList } from './createCardList'
import { type ActionListEntry, actionsOf } from './SingleAction'
import { toActionCardProps } from './toActionCardProps'
import { CARD_DISTANCE } from './TodayCard'

const FADE_IN_MS = 1000
const FADE_OUT_MS = 300
/** Between the journey card and the course that it leads to. */
const SPACE_BELOW_JOURNEY = 12

const useFade = (isShown: boolean) => {
  const [opacity] = useState(() => new Animated.Value(isShown ? 1 : 0))
  const wasShown = useRef(isShown)
  useEffect(() => {
    if (wasShown.current === isShown) return undefined
    wasShown.current = isShown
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
  /** The index of the step that the card shows. */
  step: number
  isStepComplete: boolean
  isBusy: boolean
  /** Whether the journey card stands right above it. */
  isBelowJourney: boolean
  context?: Partial<SharedValues>
}

/** The card of an entry. All of its properties stay the same until it changes, so a press draws only one card. */
export const EntryCard = memo((props: Props) => {
  const { list, entry, step, isStepComplete, isBelowJourney } = props
  const series = entry.actionSeries
  const cards = actionsOf(entry).map((action, index) => ({
    ...toActionCardProps(action, series, list),
    isComplete: !!action.endDate || index < step || (index === step && isStepComplete),
  }))
  const card = { disabled: props.isBusy, context: props.context }
  return (
    <Animated.View style={{ opacity: useFade(props.isShown) }}>
      <Collapsible isExpanded={props.isShown} onAnimationEnd={() => list.dispatch({ type: 'atRest' })}>
        {series ? (
          <ActionCard
            key={series.id}
            {...card}
            actionCardSeries={cards}
            seriesTitle={series.title}
            currentStep={step}
            style={{ marginTop: isBelowJourney ? SPACE_BELOW_JOURNEY : CARD_DISTANCE }}
          />
        ) : (
          <ActionCard {...card} actionCardSingle={cards[0]} style={{ marginTop: CARD_DISTANCE }} />
        )}
      </Collapsible>
    </Animated.View>
  )
})
