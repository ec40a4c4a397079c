import { DiscoverTab } from '@zelto/experiences/discover/DiscoverTab'
import { ScreenContext } from '@zelto/platform/navigation/ScreenContext'
import { useContext, useRef } from 'react'
import { alertErrorHandler, loginErrorHandler } from '../../actions/statusHandlers'
import { startTransaction, TracingTransactionNames } from '../../analytics/tracing'
import { errorStatus } from '../../api/apiError'
import { useFlags } from '../../flags/useFlags'
import { useDispatch, useSelector } from '../../store/hooks'
import {
  selectCurrentPlanDefinitionName,
  selectPreferredLanguage,
  selectZeltoId,
} from '../../store/slices/user'
import { openContent } from '../content/openContent'

const FLAGS = {
  showContentRecommendations: ['content_recommendations', 'getBooleanFlag'],
  assistantEnabled: ['assistant_enabled', 'getBooleanFlag'],
  bookmarksEnabled: ['bookmarks', 'getBooleanFlag'],
} as const

/** Returns "es-US" for "es". Empty while the language isn't known. */
const withRegion = (language: string) => (!language || language.includes('-') ? language : `${language}-US`)

/** The content that the programme offers this patient. */
export const Discover = ({ activeTab }: { activeTab?: string }) => {
  const dispatch = useDispatch()
  const { flags } = useFlags(FLAGS)
  const zeltoId = useSelector(selectZeltoId)
  const plan = useSelector(selectCurrentPlanDefinitionName)
  const language = useSelector(selectPreferredLanguage)
  const { isVisible } = useContext(ScreenContext)
  const transaction = useRef<ReturnType<typeof startTransaction>>(undefined)

  const handleFailedLoad = (thrown: unknown) => {
    // Both handlers end an expired session. Only the first one also shows an alert. A tab that loads before the patient opens it needs
    // none, because it will load again.
    const handleStatus = isVisible.get() ? alertErrorHandler : loginErrorHandler
    void dispatch(handleStatus(errorStatus(thrown)))
  }
  return (
    <DiscoverTab
      {...flags}
      isCompact
      showSearch
      zeltoId={zeltoId ?? undefined}
      careProtocol={plan}
      preferredLanguage={withRegion(language) || undefined}
      activeTab={activeTab}
      handleOpenContent={openContent}
      // Despite its name, the tab only calls this after a failed load.
      captureException={handleFailedLoad}
      onLoadStart={() => {
        transaction.current = startTransaction({ name: TracingTransactionNames.discover })
      }}
      onLoadEnd={() => {
        transaction.current?.finish()
        transaction.current = undefined
      }}
    />
  )
}
