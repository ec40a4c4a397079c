import { SkeletonPlaceholder } from '@zelto/components/progress/SkeletonPlaceholder'
import { ActionCardList } from '@zelto/experiences/actions/ActionCardList'
import { type ActionCardListHandle } from '@zelto/experiences/actions/CardListHost'
import { type ActionListEntry } from '@zelto/experiences/actions/SingleAction'
import { CARD_DISTANCE } from '@zelto/experiences/actions/TodayCard'
import { useAppeared } from '@zelto/platform/navigation'
import { GutterView } from '@zelto/theme/GutterView'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { ifFinalActionInStageCongratulate, updateTreatmentJourney } from '../../../actions/treatmentJourney'
import { ClickableElement } from '../../../analytics/elements'
import { getCommonProperties, logClickEvent } from '../../../analytics/events'
import {
  dismissBasicModal,
  navigateToActionDetails,
  navigateToTreatmentJourney,
} from '../../../navigation/modals'
import { useDispatch, useSelector } from '../../../store/hooks'
import { selectTreatmentJourney } from '../../../store/slices/treatmentJourney'
import { navigateToActionLink } from '../../actionLink/navigateToActionLink'
import { type TodayPage } from '../usePage'
import { type SectionProps } from '../useSectionLoad'
import { type TodayFlags } from '../useTodayFlags'
import { actionCardsSkeleton } from './actionCardsSkeleton'

// Each card has as much space above it as Today has between its sections. Without this margin, the first card would stand
// twice as far below, and so would the next section once all cards have gone.
const styles = StyleSheet.create({ loaded: { marginTop: -CARD_DISTANCE } })

/** What it needs to know of the page around it. */
export interface ActionsPage extends Pick<TodayPage, 'refreshHabits' | 'scrollToHabits'> {
  flags: Pick<TodayFlags, 'isTreatmentJourneyUIEnabled'>
}

interface Props extends Omit<SectionProps, 'page'> {
  page: ActionsPage
  onRetrieveActions?: (entries: ActionListEntry[]) => void
  careProtocols?: string[]
}

const openJourney = () => {
  logClickEvent(ClickableElement.TreatmentJourneyTodayCard, getCommonProperties('today_screen'))
  void navigateToTreatmentJourney()
}

/** Keeps the treatment journey up to date with the cards. It isn't loaded before the page is shown. */
const useJourneyUpdates = ({ allLoaded, page }: Pick<Props, 'allLoaded' | 'page'>) => {
  const dispatch = useDispatch()
  const { isTreatmentJourneyUIEnabled: isEnabled } = page.flags
  const held = useRef<ActionListEntry[]>(undefined)
  useEffect(() => {
    if (!allLoaded || !isEnabled || !held.current) return
    void dispatch(updateTreatmentJourney(held.current))
    held.current = undefined
  }, [allLoaded, isEnabled, dispatch])
  return (entries: ActionListEntry[]) => {
    if (allLoaded) void dispatch(updateTreatmentJourney(entries))
    else held.current = entries
  }
}

/** The steps that the care team has assigned, and the card of the treatment journey. */
export const SanityActions = ({ onRetrieveActions, careProtocols, ...section }: Props) => {
  const { page, allLoaded, lastRefreshedAt, doneLoading } = section
  const { isTreatmentJourneyUIEnabled } = page.flags
  const dispatch = useDispatch()
  const list = useRef<ActionCardListHandle>(null)
  const stages = useSelector(selectTreatmentJourney)
  const updateJourney = useJourneyUpdates(section)
  const reload = useEffectEvent(() => {
    if (allLoaded) list.current?.forceReload()
  })
  useEffect(() => reload(), [lastRefreshedAt])
  useAppeared(() => list.current?.retry())
  // The page doesn't wait for the cards for ever. Then their placeholder says that they are still to come.
  const [areKnown, setKnown] = useState(false)
  const areShown = allLoaded && areKnown

  return (
    <GutterView fills={false} style={areShown && styles.loaded}>
      {!areShown && <SkeletonPlaceholder layout={actionCardsSkeleton} />}
      <ActionCardList
        ref={list}
        noDisplay={!areShown}
        careProtocols={careProtocols}
        stageList={isTreatmentJourneyUIEnabled ? stages : undefined}
        onTJCardPressed={openJourney}
        onRetrieveActions={entries => {
          onRetrieveActions?.(entries)
          updateJourney(entries)
        }}
        onSkipRetrieveActions={updateJourney}
        onMarkedComplete={id => isTreatmentJourneyUIEnabled && dispatch(ifFinalActionInStageCongratulate(id))}
        goToLink={(link, action) => void navigateToActionLink(link, action, list)}
        displayActionDetails={navigateToActionDetails}
        closeActionDetails={() => void dismissBasicModal().catch(() => {})}
        refreshRoviviyHabits={page.refreshHabits}
        scrollToRoviviyHabits={page.scrollToHabits}
        doneLoading={
          areShown
            ? undefined
            : () => {
                setKnown(true)
                doneLoading()
              }
        }
      />
    </GutterView>
  )
}
