import { type MessageDescriptor } from '@zelto/translations/message'
import { type ReactNode } from 'react'
import { type Tracking } from '../CheckProps'
import { type LastStage } from '../checkState'
import { type Place } from '../places'
import { InsuranceHeading2 } from './headings'
import { Paragraph } from './Paragraph'
import { Screen } from './Screen'
import { TrackedButton } from './TrackedButton'
import { useContinueAtOnce } from './useContinueAtOnce'
import { usePageView } from './usePageView'
import { useResultButton } from './useResultButton'

export interface ResultProps extends Tracking {
  /** Where the website shows the check. */
  place?: Place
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
  const { stage, path, title, texts, testIDs, place, onContinue, children } = props
  const { trackPageViewed, trackButtonClicked, pageViewDependencies } = props
  const button = useResultButton(stage, place)
  usePageView(path, { trackPageViewed, dependencies: pageViewDependencies })
  useContinueAtOnce(stage, props)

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
