import { useState } from 'react'

/**
 * What a toast shows. With `count` as its key each content has its own time, and is announced, also right after another
 * one.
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
