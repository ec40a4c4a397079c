import { Callout } from '@zelto/components/notices/Callout'
import { Space } from '@zelto/theme/space'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'

interface Props {
  title: ZeltoIntlMessage
  tryAgain: () => void
}

/** Stands where a section has nothing to show, because it couldn't be loaded or drawn. */
export const SectionNotLoaded = ({ title, tryAgain }: Props) => (
  <Callout
    title={title}
    secondaryActionProps={{ labelMessage: messages.tryAgain, onPress: tryAgain }}
    style={{ marginVertical: Space[4] }}
  />
)
