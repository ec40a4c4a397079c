import { type SharedValues } from '@zelto/components/context/clients'
import { TessorBody } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { type MessageDescriptor } from '@zelto/translations/message'
import { type Ref, type RefObject } from 'react'
import { StyleSheet, View } from 'react-native'
import { TJCard } from '../journey/TJCard'
import { type TreatmentJourneyStage } from '../journey/TreatmentJourneyStage'
import { ErrorCallout, NewHabitCallout } from './CardListCallouts'
import { type ActionCardListHandle, type CardListHost } from './CardListHost'
import { isAllDone, keyOf } from './cardListState'
import { EntryCard } from './EntryCard'
import { type ActionListEntry } from './SingleAction'
import { CARD_DISTANCE } from './TodayCard'
import { useCardList } from './useCardList'
import { useFocusFallback } from './useFocusFallback'

const styles = StyleSheet.create({
  hidden: { display: 'none' },
  journey: { marginTop: CARD_DISTANCE },
  message: { marginVertical: 8 },
})

/** The properties of `ActionCardList`, apart from its callbacks. */
export interface ActionCardsProps {
  /** Hides the list, while it already loads. */
  noDisplay?: boolean
  /** The space below the cards, if there are any. */
  optionalBottomPadding?: number
  /** Replaces the clients and the patient of the surrounding context. */
  context?: Partial<SharedValues>
  /** Shown when there is nothing to do. */
  zeroActionsMessage?: MessageDescriptor
  /** The stages of the treatment journey. Without them, the journey has no card in the list. */
  stageList?: TreatmentJourneyStage[]
  onTJCardPressed?: () => void
  ref?: Ref<ActionCardListHandle>
}

const Message = ({ message }: { message: MessageDescriptor }) => (
  <TessorBody size="small" lineHeightMultiplier={1.2} style={styles.message}>
    {useMessageText(message)}
  </TessorBody>
)

/**
 * The React key of an entry's card. A series is often replaced by the next one while its card is still closing. With its index
 * as the key, the card stays the same component, so that the animation isn't cut off.
 */
const getCardKey = (entry: ActionListEntry, index: number) => (entry.actionSeries ? index : keyOf(entry))

/** The list of action cards for one patient. For another one, mount it anew by another `key`. */
export const PatientActionCards = ({
  host,
  noDisplay = false,
  optionalBottomPadding,
  context,
  zeroActionsMessage,
  stageList,
  onTJCardPressed,
  ref,
}: ActionCardsProps & { host: RefObject<CardListHost> }) => {
  const { list, state } = useCardList(host, { ref, isHidden: noDisplay })
  const focusFallback = useFocusFallback()

  const entries = state.entries.filter(entry => keyOf(entry))
  const isEmpty = !entries.length

  // Each series is a part of the journey, whose card stands above each of them, or at the top if there is none.
  const hasSeries = entries.some(({ actionSeries }) => actionSeries)
  const journeyCard = !!stageList?.length && (
    <View style={styles.journey}>
      <TJCard stageList={stageList} onPress={onTJCardPressed} />
    </View>
  )
  return (
    <View
      {...focusFallback}
      style={[noDisplay && styles.hidden, !isEmpty && { paddingBottom: optionalBottomPadding }]}
    >
      <ErrorCallout list={list} isShown={state.isErrorShown} />
      <NewHabitCallout list={list} isShown={state.isNewHabitShown} />
      {!hasSeries && journeyCard}
      {entries.map((entry, index) => (
        <View key={getCardKey(entry, index)}>
          {entry.actionSeries && journeyCard}
          <EntryCard list={list} entry={entry} context={context} />
        </View>
      ))}
      {isAllDone(state) && zeroActionsMessage && <Message message={zeroActionsMessage} />}
    </View>
  )
}
