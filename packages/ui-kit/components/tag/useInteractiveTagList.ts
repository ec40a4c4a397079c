import { useState } from 'react'

/** Keeps the tags that it gets at first, and adds to each the `onPress` that switches it on and off. */
export const useInteractiveTagList = <Tag extends { isActive?: boolean }>(tags: readonly Tag[]) => {
  const [held, setHeld] = useState(tags)
  const toggle = (position: number) =>
    setHeld(current =>
      current.map((tag, index) => (index === position ? { ...tag, isActive: !tag.isActive } : tag)),
    )
  return held.map((tag, position) => ({ ...tag, onPress: () => toggle(position) }))
}
