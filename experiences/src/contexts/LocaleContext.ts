import { noop } from '@zelto/utils/noop'
import { useState } from 'react'
import { createSharedValue } from './createSharedValue'

interface Locale {
  /** "en" or "es" */
  locale?: string
  setLocale: (locale: string) => void
}

const defaultLocale: Locale = { locale: 'en', setLocale: noop }

export const useProvideLocale = (initialLocale?: string): Locale => {
  const [locale, setLocale] = useState(initialLocale)
  return { locale, setLocale }
}

/** The language of a website. The app has its own. */
export const [LocaleContext, LocaleProvider, useLocale] = createSharedValue(
  defaultLocale,
  ({ initialLocale }: { initialLocale?: string }) => useProvideLocale(initialLocale),
)
