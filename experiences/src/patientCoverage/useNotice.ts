import { useToast } from '@zelto/components/progress/useToast'
import { type MessageDescriptor } from '@zelto/translations/message'

interface Content {
  message: MessageDescriptor
  /** Has a button that does this. */
  tryAgain?: () => void
}

export interface Notice {
  /** `count` tells two notices with the same text apart. */
  shown: (Content & { count: number }) | undefined
  show: (message: MessageDescriptor, tryAgain?: () => void) => void
  close: () => void
}

/** The one notice of the editor. A new one takes the place of the one on show. */
export const useNotice = (): Notice => {
  const { content, count, show, close } = useToast<Content>()
  return {
    shown: content && { ...content, count },
    show: (message, tryAgain) => show({ message, tryAgain }),
    close,
  }
}
