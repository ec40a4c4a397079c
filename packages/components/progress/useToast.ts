import { useState } from 'react'

/**
 * The content of a toast, and functions that show and close it. Pass `count` as the toast's `key`: then each content has
 * its own time and is announced, even if it replaces another one.
 */
export const useToast = <Content>() => {
  const [{ content, count }, setToast] = useState<{ content?: Content; count: number }>({ count: 0 })
  return {
    content,
    count,
    show: (next: Content) => setToast(before => ({ content: next, count: before.count + 1 })),
    close: () => setToast(before => ({ count: before.count })),
  }
}
