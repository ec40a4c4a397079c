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
  /** The `dependencies` of `usePageView`. */
  pageViewDependencies?: unknown[]
  title: MessageDescriptor
  texts: MessageDescriptor[]
  testIDs: { container?: string; button: string }
  /** Shown between the texts and the button. */
  children?: ReactNode
}

/** A screen that tells the result of the check. */
export const Result = (props: Props) => {
  const { stage, path, title, texts, testIDs, epLocation, onContinue, children } = props
  const { trackPageViewed, trackButtonClicked, pageViewDependencies } = props
  const button = useResultButton(stage, epLocation)
  usePageView(path, { trackPageViewed, dependencies: pageViewDependencies })

  // Within the health history, the old version leads to the website's next page at once, and has no button. The new version
  // does so only on `stillChecking`, where there is no result to read yet. Its button is shown all the same, since a website
  // may stay on this page.
  const needsNoPress = useIsOldVersion() || stage === 'stillChecking'
  const continuesAtOnce = epLocation === IN_HEALTH_HISTORY && needsNoPress
  const hasContinued = useRef(false)
  const continueOnce = useEffectEvent(() => {
    // React's strict mode runs the effect twice.
    if (!continuesAtOnce || hasContinued.current) return
    hasContinued.current = true
    onContinue?.()
  })
  useEffect(() => continueOnce(), [])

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
