import { useToast } from '@zelto/components/progress/useToast'
import { type MessageDescriptor } from '@zelto/translations/message'

interface Content {
  message: MessageDescriptor
  /** If set, the notice has a "Try again" button that calls this. */
  tryAgain?: () => void
}

export interface Notice {
  /** The notice on the page. Its `count` distinguishes notices with the same text. */
  shown: (Content & { count: number }) | undefined
  show: (message: MessageDescriptor, tryAgain?: () => void) => void
  close: () => void
}

/** The error notice of the coverage editor, which `EditorNotice` displays. A new notice replaces the current one. */
export const useNotice = (): Notice => {
  const { content, count, show, close } = useToast<Content>()
  return {
    shown: content && { ...content, count },
    show: (message, tryAgain) => show({ message, tryAgain }),
    close,
  }
}
