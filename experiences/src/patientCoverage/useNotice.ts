import { type MessageDescriptor } from '@zelto/translations/message'
import { useState } from 'react'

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
  const [{ content, count }, setNotice] = useState<{ content?: Content; count: number }>({ count: 0 })
  return {
    shown: content && { ...content, count },
    show: (message, tryAgain) =>
      setNotice(before => ({ content: { message, tryAgain }, count: before.count + 1 })),
    close: () => setNotice(before => ({ count: before.count })),
  }
}
