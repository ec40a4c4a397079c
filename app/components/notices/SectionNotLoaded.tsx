import { Callout } from '@zelto/components/notices/Callout'
import { type CalloutIntent } from '@zelto/components/notices/calloutLook'
import { Space } from '@zelto/theme/space'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'

interface Props {
  title: ZeltoIntlMessage
  tryAgain: () => void
  /** Screen readers announce the notice only if this is "danger", as it is by default. */
  intent?: CalloutIntent
}

/** Stands where a section has nothing to show, because it couldn't be loaded or drawn. */
export const SectionNotLoaded = ({ title, tryAgain, intent }: Props) => (
  <Callout
    title={title}
    intent={intent}
    secondaryActionProps={{ labelMessage: messages.tryAgain, onPress: tryAgain }}
    style={{ marginVertical: Space[4] }}
  />
)
