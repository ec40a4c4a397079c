import { useState } from 'react'

/**
 * The tags for an `InteractiveTagList`, each with an `onPress` that switches it on and off. Only the tags of the first
 * render count; later changes of the argument have no effect.
 */
export const useInteractiveTagList = <Tag extends { isActive?: boolean }>(initialTags: readonly Tag[]) => {
  const [tags, setTags] = useState(initialTags)
  const toggle = (toggledIndex: number) =>
    setTags(current =>
      current.map((tag, index) => (index === toggledIndex ? { ...tag, isActive: !tag.isActive } : tag)),
    )
  return tags.map((tag, index) => ({ ...tag, onPress: () => toggle(index) }))
}
