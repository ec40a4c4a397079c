import { type Biomarker } from '@zelto/experiences/biomarkers/biomarkerKind'
import { hideKeyboard } from '@zelto/platform/keyboard'
import {
  openModalIds,
  type ScreenProps,
  useCloseScreen,
  useDismissed,
  useIsVisible,
} from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { isLongPast } from '@zelto/utils/isLongPast'
import { showDialog } from '@zelto/utils/showDialog'
import { type Submission } from '../../../actions/readings/submitReadings'
import { getCommonProperties, logClickEvent } from '../../../analytics/events'
import { logEventBiomarkerCancel, logEventBiomarkerSubmission } from '../../../analytics/readingEvents'
import { ANALYTICS_FAIL, ANALYTICS_SUCCESS } from '../../../analytics/vocabulary'
import { dismissForm } from '../../../navigation/modals'
import { navigateToZendeskScreen } from '../../../navigation/screens'
import { useModalScreen } from '../../../navigation/screenTracking'
import { BIOMARKERS } from '../../../readings/biomarkers'
import { useEntries } from '../../../storage/useEntries'
import { useDispatch } from '../../../store/hooks'
import { useComeback } from '../../today/useComeback'

/** The properties that a form is opened with. A link may set them to any text. */
export interface AddBiomarkerModalProps {
  /** What has opened the form. */
  origin?: string
  /** What had opened that. */
  origin_parent?: string
  /** When the glucose was measured, if that is known. */
  measurementTime?: string | null
}

/** A link to the help centre. */
interface HelpLink {
  /** Its name in analytics events. */
  element: string
  article: string
}

const displayWarningAlert = (onLeave: () => void) =>
  showDialog({
    title: messages.leaveScreenTitle,
    message: messages.leaveScreenWarning,
    buttons: [
      { label: messages.leaveScreenOk, onPress: onLeave },
      { label: messages.leaveScreenCancel, style: 'cancel' },
    ],
  })

const HOUR_MS = 60 * 60_000

const isOutdated = ({ openedAt }: { openedAt: number }) => isLongPast(openedAt)

/**
 * What the forms for readings have in common: something is entered, and they are cancelled, saved, or left for the help
 * centre.
 */
export const useReadingForm = <Entries extends object>(
  kind: Biomarker,
  { componentId, origin, origin_parent }: ScreenProps & AddBiomarkerModalProps,
  start: () => Entries,
) => {
  useModalScreen(componentId, { origin, origin_parent })
  const dispatch = useDispatch()
  const { entries, change, forget, beginAnew } = useEntries(
    kind,
    () => ({ ...start(), openedAt: Date.now() }),
    isOutdated,
  )
  const screen = getCommonProperties(componentId)
  const { formId } = BIOMARKERS[kind]
  const close = () => void dismissForm(formId)
  // Each reminder opens a form. Whatever closes the upper one also closes the others. But one that closes by itself may lie
  // below a newer one, which stays.
  const isOnTop = useIsVisible()
  useDismissed(() => {
    while (isOnTop && openModalIds().includes(formId)) close()
  })
  const closeThis = useCloseScreen()
  // A form that was left open overnight would store the morning's value under the evening. So it keeps its time for an hour,
  // and for a day if something was entered. Later all of it is about another day.
  useComeback(() => {
    if (isOutdated(entries)) closeThis()
    else if (entries.openedAt < Date.now() - HOUR_MS) beginAnew()
  })

  const navigateToSupportCenter = ({ element, article }: HelpLink) => {
    logClickEvent(element, screen)
    close()
    navigateToZendeskScreen({ forwardedUrl: article })
  }

  return {
    entries,
    change,
    onPressCancel: () => {
      logEventBiomarkerCancel(kind, screen)
      close()
    },
    /** Gives whether the form is closing. The event tells more, if there are further properties. */
    submit: async (submission: Submission, properties?: Record<string, unknown>) => {
      const { dismissModal } = await dispatch(submission)
      const status = dismissModal ? ANALYTICS_SUCCESS : ANALYTICS_FAIL
      logEventBiomarkerSubmission(kind, { ...screen, status, ...properties })
      if (dismissModal) {
        forget()
        close()
      }
      return dismissModal
    },
    /** Follows a link. If something was typed, it asks first, since that gets lost. */
    validateAndNavigate: (link: HelpLink, ...entries: string[]) => {
      hideKeyboard()
      if (entries.some(entry => entry.trim())) displayWarningAlert(() => navigateToSupportCenter(link))
      else navigateToSupportCenter(link)
    },
  }
}
