import { Button, type ButtonProps } from '@zelto/components/buttons/Button'
import { messages } from '@zelto/translations/messages'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { type Tracking } from '../CheckProps'
import { useIsOldVersion } from '../useIsOldVersion'

interface Props extends ButtonProps, Pick<Tracking, 'trackButtonClicked'> {
  /** The path of its screen. */
  path: string
  /** The name by which it is reported. */
  event: string
}

/** The colour of the main buttons. */
export const useMainIntent = () => (useIsOldVersion() ? 'primary' : 'secondary')

/** A main button of the check. It is reported before it does anything. */
export const TrackedButton = ({ path, event, trackButtonClicked, onPress, ...button }: Props) => {
  const intent = useMainIntent()
  const press = useSinglePress(() => {
    trackButtonClicked(path, event)
    onPress?.()
  })
  return <Button intent={intent} {...button} onPress={press} />
}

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
