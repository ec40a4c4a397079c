import { useEffect, useState } from 'react'
import { type ImageSourcePropType, type ImageURISource } from 'react-native'

type SourceWithHeaders = ImageURISource & { uri: string }

const needsHeaders = (source: ImageSourcePropType | undefined): source is SourceWithHeaders =>
  typeof source === 'object' && !Array.isArray(source) && !!source.headers

/** Downloads the picture and returns the address of its content in the memory of the page. */
const download = async ({ uri, headers, cache }: SourceWithHeaders, signal: AbortSignal) => {
  const response = await fetch(uri, { headers, cache, signal })
  if (!response.ok) throw new Error(`Status ${response.status}`)
  return URL.createObjectURL(await response.blob())
}

/**
 * Returns a source that an `Image` can load. In a browser it can't send request headers, so a picture that needs some is downloaded
 * first. Until then the result is undefined.
 */
export const useLoadableSource = (source: ImageSourcePropType | undefined) => {
  // As text, because callers create a new object for the same picture in each render, which must not download it again.
  const request = needsHeaders(source) ? JSON.stringify(source) : undefined
  const [downloaded, setDownloaded] = useState<{ request: string; uri: string }>()

  useEffect(() => {
    if (!request) return
    const originalSource = JSON.parse(request) as SourceWithHeaders
    const abortController = new AbortController()
    const { signal } = abortController
    let contentUri = ''

    download(originalSource, signal)
      .then(uri => {
        contentUri = uri
        if (signal.aborted) URL.revokeObjectURL(uri)
        else setDownloaded({ request, uri })
      })
      .catch(() => {
        // The image then fails to load the original address as well, and calls its `onError`.
        if (!signal.aborted) setDownloaded({ request, uri: originalSource.uri })
      })

    return () => {
      abortController.abort()
      URL.revokeObjectURL(contentUri)
      // The same picture may come back later, and its address no longer works then.
      setDownloaded(undefined)
    }
  }, [request])

  if (!request) return source
  return downloaded?.request === request ? { uri: downloaded.uri } : undefined
}
