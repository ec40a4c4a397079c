import { type CoverageDocumentReference } from '@zelto/wire/insurance'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { type CardImage } from './CardImage'
import { fetchCard } from './fetchCard'

const NONE: CardImage[] = []

/**
 * The files of the cards, in the order of their records. Whenever the list is a new one, the files that aren't there yet are
 * fetched: a list that is made anew at each render would never end that.
 */
export const useCardImages = (references: CoverageDocumentReference[] | undefined, onFailure: () => void) => {
  const files = useRef(new Map<string, CardImage>())
  const [images, setImages] = useState(NONE)
  const fail = useEffectEvent(onFailure)
  useEffect(() => {
    let isNewest = true
    const ids = (references ?? []).flatMap(({ id }) => id?.value ?? [])
    const load = async (id: string) => {
      if (files.current.has(id)) return
      try {
        const card = await fetchCard(id)
        if (isNewest) files.current.set(id, card)
        else URL.revokeObjectURL(card.url)
      } catch {
        if (isNewest) fail()
      }
    }
    void Promise.all(ids.map(load)).then(() => {
      if (!isNewest) return
      // Removed cards.
      for (const [id, { url }] of files.current) {
        if (ids.includes(id)) continue
        URL.revokeObjectURL(url)
        files.current.delete(id)
      }
      setImages(ids.flatMap(id => files.current.get(id) ?? []))
    })
    return () => {
      isNewest = false
    }
  }, [references])
  useEffect(() => {
    const { current: all } = files
    return () => {
      all.forEach(({ url }) => URL.revokeObjectURL(url))
      all.clear()
    }
  }, [])
  return images
}
