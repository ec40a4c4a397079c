import { useStorage } from '@zelto/ui-kit/hooks/useStorage'
import { addDays } from '@zelto/utils/days'
import { noop } from '@zelto/utils/noop'
import { useEffect, useMemo, useState } from 'react'
import { URGENCY_BANNER_KEY } from './urgencyBannerKey'

/** For how many days the banner stays hidden after the person has dismissed it. */
const HIDDEN_DAYS = 2

/**
 * When the person last dismissed the banner, as the text of a `Date` that the device stores. `date` is undefined while it is
 * being read, and null if there is none.
 */
export const useUrgencyBannerDate = () => {
  const storage = useStorage(URGENCY_BANNER_KEY)
  const [storedDate, setStoredDate] = useState<string | null>()
  useEffect(() => {
    storage.getItem().then(setStoredDate, () => setStoredDate(null))
  }, [storage])

  const storeDate = async (text: string) => {
    await storage.setItem(text)
    setStoredDate(text)
  }
  return { date: storedDate, setDate: storeDate }
}

const isInHidePeriod = (date: string | null) => {
  if (!date) return false
  const start = new Date(date)
  const now = new Date()
  // A date in the future doesn't count: the device's clock was set back since.
  return start <= now && now <= addDays(start, HIDDEN_DAYS)
}

/**
 * Whether to show the banner, given the `date` of `useUrgencyBannerDate`. `hideBanner` hides it at once, before the date of the
 * dismissal is stored.
 */
export const useIsBannerVisible = (date: string | null | undefined) => {
  // Decided once for each date: the banner must not appear in the middle of a conversation, when the two days are over.
  const isDue = useMemo(() => date !== undefined && !isInHidePeriod(date), [date])
  const [hiddenDate, setHiddenDate] = useState<string | null>()
  return { isVisible: isDue && hiddenDate !== date, hideBanner: () => setHiddenDate(date) }
}

/** The state of the banner with the emergency number, which a person can dismiss. */
export const useUrgencyBanner = () => {
  const { date, setDate } = useUrgencyBannerDate()
  const { isVisible, hideBanner } = useIsBannerVisible(date)
  const dismiss = () => {
    hideBanner()
    // If that fails, the banner is back the next time that the conversation opens.
    setDate(String(new Date())).catch(noop)
  }
  return { isVisible, dismiss }
}
