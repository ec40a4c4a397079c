import { isSafeSource } from './isSafeSource'
import type { CardFormLibrary, LibrarySource } from './types'

export type { CardFormLibrary, LibrarySource } from './types'

const addScript = ({ url, integrity }: LibrarySource) =>
  new Promise<CardFormLibrary>((resolve, reject) => {
    if (!isSafeSource(url)) throw new Error('This script is not run')
    const script = document.createElement('script')
    script.id = 'zuora_min_script'
    script.async = true
    if (integrity) {
      script.integrity = integrity
      // Without it a browser can't check a script of another site.
      script.crossOrigin = 'anonymous'
    }
    const fail = () => {
      script.remove()
      reject(new Error('The card form was not loaded'))
    }
    script.onerror = fail
    script.onload = () => {
      const { Z: library } = globalThis as { Z?: CardFormLibrary }
      if (library) resolve(library)
      else fail()
    }
    script.src = url
    document.body.append(script)
  })

let loading: Promise<CardFormLibrary> | undefined

/** Adds the script to the page. Each later call uses the same one, unless it wasn't loaded. */
export const loadCardFormLibrary = (source: LibrarySource) => {
  loading ??= addScript(source).catch(error => {
    loading = undefined
    throw error
  })
  return loading
}
