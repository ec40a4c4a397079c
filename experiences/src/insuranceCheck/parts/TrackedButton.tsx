import { Button, type ButtonProps } from '@zelto/components/buttons/Button'
import { messages } from '@zelto/translations/messages'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { type Tracking } from '../CheckProps'
import { useIsV1 } from '../useIsV1'

interface Props extends ButtonProps, Pick<Tracking, 'trackButtonClicked'> {
  /** The path of the button's screen, for analytics. */
  path: string
  /** The button's name for analytics. */
  event: string
}

/** The colour scheme of the main buttons. */
export const useMainIntent = () => (useIsV1() ? 'primary' : 'secondary')

/** A main button of the check. Each press is reported to analytics first, and then calls `onPress`. */
export const TrackedButton = ({ path, event, trackButtonClicked, onPress, ...button }: Props) => {
  const intent = useMainIntent()
  const press = useSinglePress(() => {
    trackButtonClicked(path, event)
    onPress?.()
  })
  return <Button intent={intent} {...button} onPress={press} />
}

/** A link that leaves the screen without a change. */
export const SkipButton = (props: Omit<Props, 'event'>) => (
  <TrackedButton
    testID="primaryInsuranceSubmitButton"
    {...props}
    event="Skip"
    intent="secondary"
    appearance="link"
    labelMessage={messages.skip}
  />
)
