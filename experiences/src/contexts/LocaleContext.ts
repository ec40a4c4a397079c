import { noop } from '@zelto/utils/noop'
import { useMemo, useState } from 'react'
import { createSharedValue } from './createSharedValue'

interface Locale {
  /** "en" or "es" */
  locale?: string
  setLocale: (locale: string) => void
}

const defaultLocale: Locale = { locale: 'en', setLocale: noop }

export const useProvideLocale = (initialLocale?: string): Locale => {
  const [locale, setLocale] = useState(initialLocale)
  return useMemo(() => ({ locale, setLocale }), [locale])
}

export const [LocaleContext, LocaleProvider, useLocale] = createSharedValue(
  defaultLocale,
  ({ initialLocale }: { initialLocale?: string }) => useProvideLocale(initialLocale),
)
