import { type MessageDescriptor } from '@zelto/translations/message'
import { useState } from 'react'

export interface Notice {
  /** `count` tells two notices with the same text apart. */
  shown: { message: MessageDescriptor; count: number } | undefined
  show: (message: MessageDescriptor) => void
  close: () => void
}

/** The one notice of the editor. A new one takes the place of the one on show. */
export const useNotice = (): Notice => {
  const [{ message, count }, setNotice] = useState<{ message?: MessageDescriptor; count: number }>({
    count: 0,
  })
  return {
    shown: message && { message, count },
    show: next => setNotice(before => ({ message: next, count: before.count + 1 })),
    close: () => setNotice(before => ({ count: before.count })),
  }
}
