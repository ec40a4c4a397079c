import { isSafeSource } from './isSafeSource'
import type { CardFormLibrary, LibrarySource } from './types'

export type { CardFormLibrary, LibrarySource } from './types'

const addScript = ({ url, integrity }: LibrarySource) =>
  new Promise<CardFormLibrary>((resolve, reject) => {
    if (!isSafeSource(url)) throw new Error('This script is not run')

    const script = document.createElement('script')
    // The tests in a browser find the script by this id.
    script.id = 'zuora_min_script'
    script.async = true
    if (integrity) {
      script.integrity = integrity
      // Without this, browsers refuse to check the hash of another site's script.
      script.crossOrigin = 'anonymous'
    }

    const fail = () => {
      script.remove()
      reject(new Error('The card form was not loaded'))
    }
    script.onerror = fail
    script.onload = () => {
      // The script defines the library as a global variable.
      const { Z: library } = globalThis as { Z?: CardFormLibrary }
      if (library) resolve(library)
      else fail()
    }
    script.src = url
    document.body.append(script)
  })

/** The libraries that the page has or is loading, by their addresses. */
const libraries = new Map<string, Promise<CardFormLibrary>>()

/** Loads the library by a script in the page, once for each address. After a failure, the next call tries again. */
export const loadCardFormLibrary = (source: LibrarySource) => {
  const earlier = libraries.get(source.url)
  if (earlier) return earlier

  const loading = addScript(source).catch(error => {
    libraries.delete(source.url)
    throw error
  })
  libraries.set(source.url, loading)
  return loading
}
