/*
 * Connects the hooks behind Today with the component that draws it. The flags come first, because
 * the refresh, the page object and the choice of sections depend on them. `useRefresh` must run
 * before `usePage`, which takes its `refreshSection`. The results go to `SectionPage`, which keeps
 * its content hidden until `areLoaded` is true.
 */
import { ErrorBoundary } from '@zelto/platform/boundary'
import { useSelector } from '../../store/hooks'
import { selectCurrentPlanDefinitionName } from '../../store/slices/user'
import { PersonalNoteToastMessage } from './notes/PersonalNoteToastMessage'
import { SectionPage } from './SectionPage'
import { getSections } from './sections'
import { usePage } from './usePage'
import { useRefresh } from './useRefresh'
import { useTodayFlags } from './useTodayFlags'

/** The content of a patient's home screen: its sections, and the message that appears when a note was saved. */
export const Today = () => {
  const { flags, areLoaded } = useTodayFlags()
  const plan = useSelector(selectCurrentPlanDefinitionName)
  const { refreshedAt, refreshSection, isRefreshing, handleRefresh } = useRefresh(flags)
  const { page, scrollView, onScroll, measureGoal, noteToast } = usePage(flags, refreshSection)
  // The toast is a sibling of the scrolling page and has its own boundary, so an error in it
  // leaves the sections standing.
  return (
    <>
      <SectionPage
        ref={scrollView}
        onScroll={onScroll}
        onContentSizeChange={measureGoal}
        sections={getSections({ ...flags, plan })}
        page={page}
        isReady={areLoaded}
        refreshedAt={refreshedAt}
        isRefreshing={isRefreshing}
        refresh={() => void handleRefresh()}
      />
      <ErrorBoundary>
        <PersonalNoteToastMessage {...noteToast} />
      </ErrorBoundary>
    </>
  )
}
