import { useEffect, useState } from 'react'
import { type ImageSourcePropType, type ImageURISource } from 'react-native'

const fetchPicture = async ({ uri = '', headers, cache }: ImageURISource, signal: AbortSignal) => {
  const response = await fetch(uri, { headers, cache, signal })
  if (!response.ok) throw new Error(`Status ${response.status}`)
  return URL.createObjectURL(await response.blob())
}

/** What an image is loaded from. A browser's images send no headers, so a picture that needs some is fetched first. */
export const useLoadableSource = (source: ImageSourcePropType | undefined) => {
  const needsHeaders = typeof source === 'object' && !Array.isArray(source) && !!source.headers
  const request = needsHeaders ? JSON.stringify(source) : undefined
  const [fetched, setFetched] = useState<{ request: string; uri: string }>()
  useEffect(() => {
    if (!request) return
    const leaving = new AbortController()
    const original = JSON.parse(request) as ImageURISource & { uri: string }
    let picture = ''
    fetchPicture(original, leaving.signal)
      .then(uri => {
        picture = uri
        if (leaving.signal.aborted) URL.revokeObjectURL(uri)
        else setFetched({ request, uri })
      })
      // The image then fails by itself, and says so.
      .catch(() => !leaving.signal.aborted && setFetched({ request, uri: original.uri }))
    return () => {
      leaving.abort()
      URL.revokeObjectURL(picture)
    }
  }, [request])
  if (!request) return source
  return fetched?.request === request ? { uri: fetched.uri } : undefined
}
