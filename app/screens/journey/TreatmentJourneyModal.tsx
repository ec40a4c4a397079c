/*
 * Shows the patient's stages from the store, or a spinner or an error notice in their place,
 * depending on how far the fetch has come. The component itself asks for a load just from the
 * notice's button; the outcome comes back through the selectors and renders it again. Pressing a
 * stage opens its details, while likes and dislikes go through `useJourneyFeedback`.
 */
import { Callout } from '@zelto/components/notices/Callout'
import { TJOverview } from '@zelto/experiences/journey/TJOverview'
import { type ScreenProps } from '@zelto/platform/navigation'
import { CenteredActivityIndicator } from '@zelto/theme/CenteredActivityIndicator'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { updateTreatmentJourney } from '../../actions/treatmentJourney'
import { ClickableElement, ViewableElement } from '../../analytics/elements'
import { ContentColumn } from '../../components/layout/ContentColumn'
import { navigateToStageDetails } from '../../navigation/modals'
import { setSeenTJOverviewCallout } from '../../store/creators/appPreferences'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectSeenTJOverviewCallout } from '../../store/slices/appPreferences'
import {
  FetchState,
  selectIsCongratulating,
  selectTreatmentJourney,
  selectTreatmentJourneyFetchState,
} from '../../store/slices/treatmentJourney'
import { journeyModalOptions } from './journeyModalOptions'
import { useJourneyFeedback } from './useJourneyFeedback'
import { useJourneyModal } from './useJourneyModal'

const feedbackButtons = {
  like: ClickableElement.TreatmentJourneyOverviewLikeButton,
  dislike: ClickableElement.TreatmentJourneyOverviewDislikeButton,
}

/** The whole treatment journey, with the patient's progress. */
const TreatmentJourneyModal = ({ componentId }: ScreenProps) => {
  // The hooks stand before the first `return`, because React needs the same hooks in the same
  // order on each render, and the fetch state may change while the modal is open.
  useJourneyModal(componentId, ViewableElement.TreatmentJourneyOverview)
  // Without a `source`, the feedback is sent under the `componentId`, and the form for the reason
  // opens without one.
  const feedback = useJourneyFeedback({ componentId, buttons: feedbackButtons })
  const dispatch = useDispatch()
  const stageList = useSelector(selectTreatmentJourney)
  const fetchState = useSelector(selectTreatmentJourneyFetchState)
  const isCongratulating = useSelector(selectIsCongratulating)
  const hasDismissedCallout = useSelector(selectSeenTJOverviewCallout)

  // `UNLOADED` counts as loading: the list may still be empty then, and the next check would take
  // that for a failure.
  if (fetchState === FetchState.LOADING || fetchState === FetchState.UNLOADED)
    return <CenteredActivityIndicator size="large" />
  // An empty list after a finished load is treated like a failed one, so `TJOverview` gets at
  // least one stage.
  if (fetchState === FetchState.ERROR || !stageList.length)
    return (
      <ContentColumn style={{ paddingVertical: Space[7] }}>
        <Callout
          title={messages.tjOverviewErrorTitle}
          primaryActionProps={{
            labelMessage: messages.tjOverviewErrorButton,
            onPress: () => void dispatch(updateTreatmentJourney()),
          }}
        />
      </ContentColumn>
    )
  return (
    <TJOverview
      {...feedback}
      stageList={stageList}
      isCongratulating={isCongratulating}
      hasDismissedCallout={hasDismissedCallout}
      onDismissCallout={() => dispatch(setSeenTJOverviewCallout(true))}
      onStagePressed={stage => void navigateToStageDetails({ stage })}
    />
  )
}
TreatmentJourneyModal.options = journeyModalOptions(
  messages.yourTreatmentJourney,
  'treatment-journey-overview-back-button',
)

export default TreatmentJourneyModal
