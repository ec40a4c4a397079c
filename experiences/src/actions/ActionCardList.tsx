import { type SharedValues } from '@zelto/components/context/clients'
import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { TessorBody } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { focusEvents, isFocusLost, moveFocus } from '@zelto/platform/keyboardFocus'
import { type MessageDescriptor } from '@zelto/translations/message'
import {
  type Ref,
  useContext,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react'
import { StyleSheet, View } from 'react-native'
import { TJCard } from '../journey/TJCard'
import { type TreatmentJourneyStage } from '../journey/TreatmentJourneyStage'
import { ErrorCallout, NewHabitCallout } from './CardListCallouts'
import { isBusy, isComplete, isOver, isShown, keyOf, stepOf } from './cardListState'
import { type CardListOwner, createCardList, type Surroundings } from './createCardList'
import { EntryCard } from './EntryCard'
import { actionsOf } from './SingleAction'
import { CARD_DISTANCE } from './TodayCard'

const styles = StyleSheet.create({
  hidden: { display: 'none' },
  journey: { marginTop: CARD_DISTANCE },
  message: { marginVertical: 8 },
})

export interface ActionCardListHandle {
  /** Marks an action as complete, or as open again. If `isImmediate`, it is sent at once. */
  toggleComplete: (id: string, isImmediate: boolean) => void
  forceReload: () => void
  /** Loads again if that has failed. */
  retry: () => void
}

interface Props extends CardListOwner {
  /** It loads, but shows nothing. */
  noDisplay?: boolean
  optionalBottomPadding?: number
  /** Replaces the shared values of the surrounding context. */
  context?: Partial<SharedValues>
  /** Shown when there is nothing to do. */
  zeroActionsMessage?: MessageDescriptor
  /** The treatment journey, if its card is to be shown. */
  stageList?: TreatmentJourneyStage[]
  onTJCardPressed?: () => void
  ref?: Ref<ActionCardListHandle>
}

const Message = ({ message }: { message: MessageDescriptor }) => (
  <TessorBody size="small" lineHeightMultiplier={1.2} style={styles.message}>
    {useMessageText(message)}
  </TessorBody>
)

/** For the view around the cards: it gets the focus when the card that had it has gone. */
const useFocusKept = () => {
  const ref = useRef<View>(null)
  const [isWithin, setWithin] = useState(false)
  useEffect(() => {
    if (isWithin && isFocusLost()) moveFocus(ref.current)
  })
  // Without the role, a screen reader would say all that the cards contain.
  return { ref, role: 'group', tabIndex: -1, ...focusEvents(setWithin) } as const
}

const Cards = ({ surroundings, ...props }: Props & { surroundings: Surroundings }) => {
  const { noDisplay = false, context, zeroActionsMessage, stageList, onTJCardPressed } = props
  const [list] = useState(() => createCardList(surroundings))
  const state = useSyncExternalStore(list.subscribe, list.getState)
  useEffect(() => list.open(), [list])
  useImperativeHandle(
    props.ref,
    () => ({
      toggleComplete: list.toggleComplete,
      forceReload: () => void list.dispatch({ type: 'refreshed' }),
      retry: () => void list.dispatch({ type: 'retried' }),
    }),
    [list],
  )
  useEffect(() => {
    if (!noDisplay) list.dispatch({ type: 'atRest' })
  }, [list, noDisplay, state.entries, state.sending])

  const entries = state.entries.filter(entry => keyOf(entry))
  const hasSeries = entries.some(({ actionSeries }) => actionSeries)
  const hasNone = !entries.length
  const isUnknown = hasNone && (state.isLoading || state.isErrorShown)
  const isAllDone = !isUnknown && entries.every(entry => isOver(state, entry))
  const journey = useMemo(
    () =>
      !!stageList?.length && (
        <View style={styles.journey}>
          <TJCard stageList={stageList} onPress={onTJCardPressed} noActions={hasNone} />
        </View>
      ),
    [stageList, onTJCardPressed, hasNone],
  )
  return (
    <View
      {...useFocusKept()}
      style={[noDisplay && styles.hidden, !hasNone && { paddingBottom: props.optionalBottomPadding }]}
    >
      <ErrorCallout list={list} isShown={state.isErrorShown} />
      <NewHabitCallout list={list} isShown={state.isNewHabitShown} />
      {!hasSeries && journey}
      {entries.map((entry, index) => {
        const step = stepOf(state, entry)
        return (
          // A course that follows another one opens in its place, while that is still closing.
          <View key={entry.actionSeries ? index : keyOf(entry)}>
            {entry.actionSeries && journey}
            <EntryCard
              list={list}
              entry={entry}
              isShown={isShown(state, entry)}
              step={step}
              isStepComplete={isComplete(state, actionsOf(entry)[step]!)}
              isBusy={isBusy(state)}
              isBelowJourney={!!journey}
              context={context}
            />
          </View>
        )
      })}
      {isAllDone && zeroActionsMessage && <Message message={zeroActionsMessage} />}
    </View>
  )
}

/** The steps that the care team has assigned, as cards that are completed here. */
export const ActionCardList = (props: Props) => {
  const shared = useContext(ZeltoContextComponents)
  const values = props.context ?? shared
  const surroundings = useRef({ ...values, ...props })
  // Not in `useEffect`: when a logout takes the cards away, they have to see that first.
  useLayoutEffect(() => {
    surroundings.current = { ...values, ...props }
  })
  const hasSession = !!values.gqlClient && !!values.zeltoId
  useEffect(() => {
    // There is nothing to wait for.
    if (!hasSession) surroundings.current.doneLoading?.()
  }, [hasSession])
  return hasSession && <Cards key={values.zeltoId} {...props} surroundings={surroundings} />
}
