import { type MessageDescriptor } from '@zelto/translations/message'
import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react'
import { type Tracking } from '../CheckProps'
import { type LastStage } from '../checkState'
import { IN_HEALTH_HISTORY, type Place } from '../places'
import { useVersion } from '../versions'
import { InsuranceHeading2 } from './headings'
import { Paragraph } from './Paragraph'
import { Screen } from './Screen'
import { TrackedButton } from './TrackedButton'
import { usePageView } from './usePageView'

export interface ResultProps extends Tracking {
  epLocation?: Place
  onContinue?: () => void
}

interface Props extends ResultProps {
  stage: LastStage
  /** Under which the screen is reported. */
  path: string
  title: MessageDescriptor
  texts: MessageDescriptor[]
  testIDs: { container?: string; button: string }
  /** If one of them changes, the screen may be reported as seen again (`usePageView`). */
  inputs?: unknown[]
  /** Stands above the button. */
  children?: ReactNode
}

/** Within the health history some results need no press of a button: the website goes on as soon as they are shown. */
const useGoOnAtOnce = ({ stage, epLocation, onContinue }: Props) => {
  const { needsNoPress } = useVersion()
  const hasGoneOn = useRef(false)
  const goOn = useEffectEvent(() => {
    if (hasGoneOn.current || epLocation !== IN_HEALTH_HISTORY || !needsNoPress.includes(stage)) return
    hasGoneOn.current = true
    onContinue?.()
  })
  useEffect(() => goOn(), [])
}

/**
 * How the check has ended. The two versions of the check differ in the button, and in whether somebody has to press it:
 * `versions.ts` says how.
 */
export const Result = (props: Props) => {
  const { stage, path, title, texts, testIDs, inputs, epLocation, onContinue, children } = props
  const button = useVersion().resultButton(stage, epLocation)
  usePageView(path, props, inputs)
  useGoOnAtOnce(props)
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
