import { useEffect, useState } from 'react'
import { type ImageSourcePropType, type ImageURISource } from 'react-native'

const fetchPicture = async ({ uri = '', headers, cache }: ImageURISource, signal: AbortSignal) => {
  const response = await fetch(uri, { headers, cache, signal })
  if (!response.ok) throw new Error(`Status ${response.status}`)
  return URL.createObjectURL(await response.blob())
}

/**
 * Returns a source that an image can load. Images in a browser can't send request headers, so a picture that needs them
 * is fetched first.
 */
export const useLoadableSource = (source: ImageSourcePropType | undefined) => {
  const needsHeaders = typeof source === 'object' && !Array.isArray(source) && !!source.headers
  const request = needsHeaders ? JSON.stringify(source) : undefined
  const [fetched, setFetched] = useState<{ request: string; uri: string }>()
  useEffect(() => {
    if (!request) return
    const abortController = new AbortController()
    const original = JSON.parse(request) as ImageURISource & { uri: string }
    let objectUrl = ''
    fetchPicture(original, abortController.signal)
      .then(uri => {
        objectUrl = uri
        if (abortController.signal.aborted) URL.revokeObjectURL(uri)
        else setFetched({ request, uri })
      })
      // Given the original address, the image fails to load as well and calls its `onError`.
      .catch(() => !abortController.signal.aborted && setFetched({ request, uri: original.uri }))
    return () => {
      abortController.abort()
      URL.revokeObjectURL(objectUrl)
    }
  }, [request])
  if (!request) return source
  return fetched?.request === request ? { uri: fetched.uri } : undefined
}
