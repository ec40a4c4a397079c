import { type Biomarker } from '@zelto/experiences/biomarkers/biomarkerKind'
import { hideKeyboard } from '@zelto/platform/keyboard'
import { type ScreenProps } from '@zelto/platform/navigation'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { useCallback, useState } from 'react'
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
import { displayWarningAlert } from './displayWarningAlert'
import { hasValue, isDraftOutdated, isExpired, isOverAnHourOld, useOpenForm } from './openForms'

/** The properties that a form is opened with. A link may open the form, too, and set them to any text. */
export interface AddBiomarkerModalProps {
  /** What has opened the form, such as a button, for analytics. */
  origin?: string
  /** What had opened the screen with that button. */
  origin_parent?: string
  /** Only for glucose: the type of the reading, such as "FASTING", if the caller knows it. */
  measurementTime?: string | null
}

/** A link to an article of the help centre. */
interface HelpLink {
  /** The link's name in analytics events. */
  element: string
  /** The address of the article. */
  article: string
}

interface Options<Entries> {
  kind: Biomarker
  /** The properties of the form's screen. */
  props: ScreenProps & AddBiomarkerModalProps
  /** What the fields contain when a new reading begins. */
  getInitialEntries: () => Entries
}

/** Whether a number takes the place of an earlier one. Whoever corrects a number leaves more than one of its characters. */
const replacesNumber = (entries: object, changes: object) =>
  Object.entries(changes).some(([field, text]: [string, string]) => {
    const previous = (entries as Record<string, string>)[field]!
    // A second digit behind the first replaces nothing: the missing number of a blood pressure may be typed later than the other.
    return previous !== '' && (text.length < 2 || (previous.length < 2 && !text.startsWith(previous)))
  })

/**
 * What all forms for readings have in common: the content of their fields, "Cancel", "Save" and the links to the help centre.
 * If the session ends while somebody is typing, the form has the same entries after the next login.
 */
export const useReadingForm = <Entries extends object>({
  kind,
  props: { componentId, origin, origin_parent },
  getInitialEntries,
}: Options<Entries>) => {
  useModalScreen(componentId, { origin, origin_parent })
  const dispatch = useDispatch()
  const beginReading = () => ({ ...getInitialEntries(), openedAt: Date.now() })
  const {
    entries,
    change: changeEntries,
    deleteDraft,
  } = useEntries(kind, beginReading, draft => isDraftOutdated(kind, draft))
  useOpenForm(kind, entries)
  const [refusedEntries, setRefusedEntries] = useState<typeof entries>()

  const screen = getCommonProperties(componentId)
  const close = () => void dismissForm(BIOMARKERS[kind].formId)

  const latestChange = useLatest((changes: Partial<typeof entries>, isNumber: boolean) => {
    const isOtherReading = isNumber && isOverAnHourOld(entries) && replacesNumber(entries, changes)
    if (!isExpired(entries) && !isOtherReading) return changeEntries(changes)
    // The form was left open too long, so this is another reading. It gets the current time, and nothing else of the earlier one: its
    // type, such as "fasting", may be wrong by now, and so may the other number of a blood pressure.
    changeEntries({ ...beginReading(), measurementTime: undefined, ...changes })
  })
  const change = useCallback(
    (changes: Partial<typeof entries>, { isNumber = false } = {}) => latestChange.current(changes, isNumber),
    [latestChange],
  )

  const submit = async (submission: Submission, eventProperties?: Record<string, unknown>) => {
    // The form closes (`dismissModal`) exactly if the reading was queued.
    const { dismissModal: isQueued } = await dispatch(submission)
    const status = isQueued ? ANALYTICS_SUCCESS : ANALYTICS_FAIL
    logEventBiomarkerSubmission(kind, { ...screen, status, ...eventProperties })
    if (!isQueued) {
      setRefusedEntries(entries)
      return false
    }
    // Closing the form deletes the draft as well, but maybe too late: if the session ended first, the reading would come back.
    deleteDraft()
    close()
    return true
  }

  const validateAndNavigate = ({ element, article }: HelpLink) => {
    const navigateToSupportCenter = () => {
      logClickEvent(element, screen)
      close()
      navigateToZendeskScreen({ forwardedUrl: article })
    }
    hideKeyboard()
    if (hasValue(entries)) displayWarningAlert(navigateToSupportCenter)
    else navigateToSupportCenter()
  }

  return {
    entries,
    /**
     * Always the same function, so that memoized fields don't render again for each letter that is typed into another one. With
     * `isNumber`, what takes the place of a number that is over an hour old begins another reading.
     */
    change,
    /**
     * Sends the reading to the queue, from where it goes to the back end, and closes the form. Resolves to false if the
     * entries are refused, for example because the value is too high: an alert then says why, and the form stays open.
     */
    submit,
    /** Whether the last `submit` has refused the entries, and this field hasn't been changed since. */
    isRefused: (field: keyof Entries) => !!refusedEntries && refusedEntries[field] === entries[field],
    /** Closes the form, and so deletes its draft (`useEntries`). */
    onPressCancel: () => {
      logEventBiomarkerCancel(kind, screen)
      close()
    },
    /** Closes the form and opens an article. If a value was entered, the person has to confirm that first. */
    validateAndNavigate,
  }
}
