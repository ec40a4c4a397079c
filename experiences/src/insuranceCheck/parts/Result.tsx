import { type MessageDescriptor } from '@zelto/translations/message'
import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react'
import { type Tracking } from '../CheckProps'
import { HH_APPLICATION_LOCATION, type Location } from '../constants'
import { type Stage } from '../Stage'
import { useVersion } from '../versions'
import { InsuranceHeading2 } from './headings'
import { Paragraph } from './Paragraph'
import { Screen } from './Screen'
import { TrackedButton } from './TrackedButton'
import { usePageView } from './usePageView'

export interface ResultProps extends Tracking {
  epLocation?: Location
  onContinue?: () => void
}

interface Props extends ResultProps {
  stage: Stage
  path: string
  title: MessageDescriptor
  texts: MessageDescriptor[]
  /** By which the newer version reports the button. */
  event: string
  /** Whether the button of the newer version fills the screen. */
  isWide?: boolean
  testIDs: { container?: string; button: string }
  /** The inputs of which a change counts as another view. */
  inputs?: unknown[]
  /** Stands above the button. */
  children?: ReactNode
}

/** Within the health history some results go on by themselves, once each time that they are shown. */
const usePassingOn = ({ stage, epLocation, onContinue }: Props) => {
  const { passesOn } = useVersion()
  const hasPassed = useRef(false)
  const passOn = useEffectEvent(() => {
    if (hasPassed.current || epLocation !== HH_APPLICATION_LOCATION || !passesOn.includes(stage)) return
    hasPassed.current = true
    onContinue?.()
  })
  useEffect(() => passOn(), [])
}

/** How the check has ended. */
export const Result = (props: Props) => {
  const { path, title, texts, event, isWide, testIDs, inputs = [], epLocation, onContinue, children } = props
  const { isCard, resultButton } = useVersion()
  const button = resultButton(epLocation, event)
  usePageView(path, props, ...inputs)
  usePassingOn(props)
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
          width={isCard && isWide ? 'wide' : undefined}
          onPress={onContinue}
          testID={testIDs.button}
        />
      )}
    </Screen>
  )
}
