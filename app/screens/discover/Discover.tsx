import { DiscoverTab } from '@zelto/experiences/discover/DiscoverTab'
import { useRef } from 'react'
import { alertErrorHandler } from '../../actions/statusHandlers'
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

/** "es-US" for "es"; nothing while the language isn't known. */
const withRegion = (language: string) => (!language || language.includes('-') ? language : `${language}-US`)

/** The programme's content, for this patient. */
export const Discover = ({ activeTab }: { activeTab?: string }) => {
  const dispatch = useDispatch()
  const { flags } = useFlags(FLAGS)
  const zeltoId = useSelector(selectZeltoId)
  const plan = useSelector(selectCurrentPlanDefinitionName)
  const language = useSelector(selectPreferredLanguage)
  const transaction = useRef<ReturnType<typeof startTransaction>>(undefined)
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
      captureException={thrown => void dispatch(alertErrorHandler(errorStatus(thrown)))}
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
