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
  /** Lets the website go on. */
  onContinue?: () => void
}

interface Props extends ResultProps {
  stage: LastStage
  /** Under which the screen is reported. */
  path: string
  title: MessageDescriptor
  texts: MessageDescriptor[]
  testIDs: { container?: string; button: string }
  /** Stands above the button. */
  children?: ReactNode
}

/** How the check has ended. */
export const Result = (props: Props) => {
  const { stage, path, title, texts, testIDs, epLocation, onContinue, children } = props
  const button = useResultButton(stage, epLocation)
  usePageView(path, props, stage === 'unanswered' ? [epLocation, onContinue] : [])

  // Within the health history the website goes on at once: in the old version after each result, in the new one only if the
  // insurer hasn't answered.
  const needsNoPress = useIsOldVersion() || stage === 'unanswered'
  const hasGoneOn = useRef(false)
  const goOn = useEffectEvent(() => {
    // React's strict mode runs effects twice.
    if (hasGoneOn.current || !needsNoPress || epLocation !== IN_HEALTH_HISTORY) return
    hasGoneOn.current = true
    onContinue?.()
  })
  useEffect(() => goOn(), [])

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
          trackButtonClicked={props.trackButtonClicked}
          labelMessage={button.label}
          width={button.width}
          onPress={onContinue}
          testID={testIDs.button}
        />
      )}
    </Screen>
  )
}
