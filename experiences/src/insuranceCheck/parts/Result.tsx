import { type MessageDescriptor } from '@zelto/translations/message'
import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react'
import { type Tracking } from '../CheckProps'
import { type Stage } from '../checkState'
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
  stage: Stage
  path: string
  title: MessageDescriptor
  texts: MessageDescriptor[]
  /** The name by which the newer version of the check reports the button. */
  event: string
  /** Whether the button fills the screen, in the newer version. */
  isWide?: boolean
  testIDs: { container?: string; button: string }
  /** If one of them changes, the screen is reported as seen again (`usePageView`). */
  inputs?: unknown[]
  /** Stands above the button. */
  children?: ReactNode
}

/** Within the health history some results need no confirmation: the website goes on as soon as they are shown. */
const useGoOnAtOnce = ({ stage, epLocation, onContinue }: Props) => {
  const { unconfirmed } = useVersion()
  const hasGoneOn = useRef(false)
  const goOn = useEffectEvent(() => {
    if (hasGoneOn.current || epLocation !== IN_HEALTH_HISTORY || !unconfirmed.includes(stage)) return
    hasGoneOn.current = true
    onContinue?.()
  })
  useEffect(() => goOn(), [])
}

/** How the check has ended. */
export const Result = (props: Props) => {
  const { path, title, texts, event, isWide, testIDs, inputs = [], epLocation, onContinue, children } = props
  const { isCard, resultButton } = useVersion()
  const button = resultButton(epLocation, event)
  usePageView(path, props, ...inputs)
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
          width={isCard && isWide ? 'wide' : undefined}
          onPress={onContinue}
          testID={testIDs.button}
        />
      )}
    </Screen>
  )
}
