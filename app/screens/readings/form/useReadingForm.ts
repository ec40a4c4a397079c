import { type Biomarker } from '@zelto/experiences/biomarkers/biomarkerKind'
import { hideKeyboard } from '@zelto/platform/keyboard'
import { type ScreenProps } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { showDialog } from '@zelto/utils/showDialog'
import { useState } from 'react'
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
import { beginsEmpty, isOver, useOpenForm } from './openForms'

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
  const begin = () => ({ ...start(), openedAt: Date.now() })
  const { entries, change, deleteDraft } = useEntries(kind, begin, earlier => beginsEmpty(kind, earlier))
  const [refused, setRefused] = useState<typeof entries>()
  useOpenForm(kind, entries)
  const screen = getCommonProperties(componentId)
  const close = () => void dismissForm(BIOMARKERS[kind].formId)

  const navigateToSupportCenter = ({ element, article }: HelpLink) => {
    logClickEvent(element, screen)
    close()
    navigateToZendeskScreen({ forwardedUrl: article })
  }

  return {
    entries,
    /** What is entered into a form that is over begins another reading, whose type has to be chosen. */
    change: (changes: Partial<typeof entries>) =>
      change(isOver(entries) ? { ...begin(), measurementTime: undefined, ...changes } : changes),
    /** Whether the form was refused with what still stands in this field. */
    isRefused: (field: keyof Entries) => refused?.[field] === entries[field],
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
        deleteDraft()
        close()
      } else setRefused(entries)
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
