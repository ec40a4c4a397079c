import { type CoverageDocumentReference } from '@zelto/wire/insurance'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { type CardImage } from './CardImage'
import { fetchCard } from './fetchCard'

const NO_IMAGES: CardImage[] = []

/**
 * Fetches the files of insurance cards, and returns them in the order of `references`. Files that can't be fetched are left
 * out, and `onError` is called for each.
 *
 * `references` has to come from a state. Each new array fetches all files that are still missing, which also retries failed
 * ones. So an array that is created in each render would cause endless requests.
 */
export const useCardImages = (references: CoverageDocumentReference[] | undefined, onError: () => void) => {
  const [images, setImages] = useState(NO_IMAGES)
  const cacheRef = useRef(new Map<string, CardImage>())
  const reportError = useEffectEvent(onError)

  useEffect(() => {
    const cache = cacheRef.current
    const ids = (references ?? []).flatMap(({ id }) => id?.value ?? [])
    // Set once another list has replaced this one, or the component has disappeared.
    let isStale = false

    const fetchMissing = async (id: string) => {
      if (cache.has(id)) return
      try {
        const image = await fetchCard(id)
        if (isStale) URL.revokeObjectURL(image.url)
        else cache.set(id, image)
      } catch {
        if (!isStale) reportError()
      }
    }
    const releaseRemoved = () => {
      for (const [id, { url }] of cache) {
        if (ids.includes(id)) continue
        URL.revokeObjectURL(url)
        cache.delete(id)
      }
    }
    void Promise.all(ids.map(fetchMissing)).then(() => {
      if (isStale) return
      releaseRemoved()
      setImages(ids.flatMap(id => cache.get(id) ?? []))
    })
    return () => {
      isStale = true
    }
  }, [references])

  useEffect(() => {
    const cache = cacheRef.current
    return () => {
      cache.forEach(({ url }) => URL.revokeObjectURL(url))
      cache.clear()
    }
  }, [])

  return images
}
