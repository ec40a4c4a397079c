import { SkeletonPlaceholder } from '@zelto/components/progress/SkeletonPlaceholder'
import { ActionCardList } from '@zelto/experiences/actions/ActionCardList'
import { type ActionCardListHandle } from '@zelto/experiences/actions/CardListHost'
import { type ActionListEntry } from '@zelto/experiences/actions/SingleAction'
import { CARD_DISTANCE } from '@zelto/experiences/actions/TodayCard'
import { useAppeared } from '@zelto/platform/navigation'
import { GutterView } from '@zelto/theme/GutterView'
import { noop } from '@zelto/utils/noop'
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { dismissBasicModal, navigateToBasicModal } from '../../../navigation/modals'
import { navigateToActionLink } from '../../actionLink/navigateToActionLink'
import { type TodayPage } from '../usePage'
import { type SectionProps } from '../useSectionLoad'
import { type TodayFlags } from '../useTodayFlags'
import { actionCardsSkeleton } from './actionCardsSkeleton'
import { useJourneyCard } from './useJourneyCard'

// Each card has a space above it. For the first card, the page already has one between its sections.
const styles = StyleSheet.create({ cards: { marginTop: -CARD_DISTANCE } })

/** What the section uses of the page around it. */
export interface ActionsPage extends Pick<TodayPage, 'refreshHabits' | 'scrollToHabits'> {
  flags: Pick<TodayFlags, 'isTreatmentJourneyUIEnabled'>
}

interface Props extends Omit<SectionProps, 'page'> {
  page: ActionsPage
  /** Called with the loaded actions after each successful load. */
  onRetrieveActions?: (entries: ActionListEntry[]) => void
  /** Limits the actions to those of these care protocols. */
  careProtocols?: string[]
}

/**
 * The section of Today with cards for the actions that the care team has assigned, such as watching a video, and for the
 * patient's treatment journey. The name comes from the content service in which these actions are written.
 */
export const SanityActions = ({
  page,
  allLoaded,
  lastRefreshedAt,
  doneLoading,
  onRetrieveActions,
  careProtocols,
}: Props) => {
  const { updateJourney, journeyProps } = useJourneyCard({
    isPageShown: allLoaded,
    hasJourneyCard: page.flags.isTreatmentJourneyUIEnabled,
  })

  // The page may be shown before the cards have loaded. The skeleton then stays in their place, and the list stays hidden.
  const [hasLoaded, setHasLoaded] = useState(false)
  const areCardsShown = allLoaded && hasLoaded
  const endWait = () => {
    setHasLoaded(true)
    doneLoading()
  }

  const list = useRef<ActionCardListHandle>(null)
  const refreshList = useEffectEvent(() => {
    // The list starts its first load itself. Until the page is shown, that load may still be running.
    if (allLoaded) list.current?.forceReload()
  })
  useEffect(() => refreshList(), [lastRefreshedAt])
  // Lessons and posts open in the same modal as the details. The list closes the details with a delay, and must not close those.
  const areDetailsOpen = useRef(false)
  const displayActionDetails = (children: ReactNode, actionId: string) => {
    areDetailsOpen.current = true
    const onCloseModal = () => {
      areDetailsOpen.current = false
    }
    void navigateToBasicModal({ children, onCloseModal }, actionId)
  }

  // Loads again only if the last load has failed.
  useAppeared(() => list.current?.retry())

  return (
    <GutterView fills={false} style={areCardsShown && styles.cards}>
      {!areCardsShown && <SkeletonPlaceholder layout={actionCardsSkeleton} />}
      <ActionCardList
        {...journeyProps}
        ref={list}
        noDisplay={!areCardsShown}
        careProtocols={careProtocols}
        onRetrieveActions={entries => {
          onRetrieveActions?.(entries)
          updateJourney(entries)
          endWait()
        }}
        // Called in place of `onRetrieveActions` when the list itself has moved a series on to its next step, without a load.
        onSkipRetrieveActions={updateJourney}
        goToLink={(link, action) => void navigateToActionLink(link, action, list)}
        displayActionDetails={displayActionDetails}
        closeActionDetails={() => {
          // Fails if the modal is closed already.
          if (areDetailsOpen.current) void dismissBasicModal().catch(noop)
        }}
        refreshRoviviyHabits={page.refreshHabits}
        scrollToRoviviyHabits={page.scrollToHabits}
        // After a successful load, `onRetrieveActions` has ended the wait a third of a second before. After a failure or without a
        // session, only `doneLoading` is called.
        doneLoading={endWait}
      />
    </GutterView>
  )
}
