import { useEffect } from 'react'
import { type ViewableElement } from '../../analytics/elements'
import { getCommonProperties, logClosedModalEvent, logViewedEvent } from '../../analytics/events'
import { useModalScreen } from '../../navigation/screenTracking'

type Name = (typeof ViewableElement)['TreatmentJourneyOverview' | 'StageDetails' | 'CourseDetails']

/** For each modal of the treatment journey: records when it is opened and closed. */
export const useJourneyModal = (componentId: string, name: Name) => {
  useModalScreen(componentId)
  useEffect(() => {
    logViewedEvent(name, getCommonProperties(componentId))
    return () => logClosedModalEvent(name, getCommonProperties(componentId))
  }, [componentId, name])
}
