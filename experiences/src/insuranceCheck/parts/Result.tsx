import { type MessageDescriptor } from '@zelto/translations/message'
import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react'
import { type Tracking } from '../CheckProps'
import { type LastStage } from '../checkState'
import { IN_HEALTH_HISTORY, type Place } from '../places'
import { useIsOldVersion } from '../useIsOldVersion'
import { InsuranceHeading2 } from './headings'
import { Paragraph } from './Paragraph'
import { Screen } from './Screen'
import { TrackedButton } from './TrackedButton'
import { usePageView } from './usePageView'
import { useResultButton } from './useResultButton'

export interface ResultProps extends Tracking {
  /** Where the website shows the check. */
  epLocation?: Place
  /** Leads to the website's next page. */
  onContinue?: () => void
}

interface Props extends ResultProps {
  stage: LastStage
  /** The path under which analytics count the screen. */
  path: string
  /** As for `usePageView`. */
  viewedContent?: unknown[]
  title: MessageDescriptor
  texts: MessageDescriptor[]
  testIDs: { container?: string; button: string }
  /** Shown between the texts and the button. */
  children?: ReactNode
}

/** A screen that tells the result of the check. */
export const Result = (props: Props) => {
  const { stage, path, viewedContent, title, texts, testIDs, epLocation, onContinue, children } = props
  const { trackPageViewed, trackButtonClicked } = props
  const button = useResultButton(stage, epLocation)
  usePageView(path, { trackPageViewed, viewedContent })

  // Within the health history, the website continues without a press of the button. The new version does so only if there is
  // no result.
  const canContinueAtOnce = useIsOldVersion() || stage === 'stillChecking'
  const hasContinued = useRef(false)
  const continueAtOnce = useEffectEvent(() => {
    if (epLocation !== IN_HEALTH_HISTORY || !canContinueAtOnce) return
    // React's strict mode runs the effect twice.
    if (hasContinued.current) return
    hasContinued.current = true
    onContinue?.()
  })
  useEffect(() => continueAtOnce(), [])

  return (
    <Screen testID={testIDs.container}>
      <InsuranceHeading2 message={title} />
      {texts.map(message => (
        <Paragraph key={message.id} message={message} />
      ))}
      {children}
      {button && (
        <TrackedButton
          path={path}
          event={button.event}
          trackButtonClicked={trackButtonClicked}
          labelMessage={button.label}
          width={button.width}
          onPress={onContinue}
          testID={testIDs.button}
        />
      )}
    </Screen>
  )
}
