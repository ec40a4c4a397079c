import { useStorage } from '@zelto/ui-kit/hooks/useStorage'
import { addDays } from '@zelto/utils/days'
import { noop } from '@zelto/utils/noop'
import { useEffect, useState } from 'react'
import { URGENCY_BANNER_KEY } from './urgencyBannerKey'

/** For how many days the banner stays hidden after the person has dismissed it. */
const HIDDEN_DAYS = 2

/**
 * When the person last dismissed the banner, as the text of a `Date` that the device stores. `date` is undefined while it is
 * being read, and null if there is none.
 */
export const useUrgencyBannerDate = () => {
  const storage = useStorage(URGENCY_BANNER_KEY)
  const [date, updateDate] = useState<string | null>()
  useEffect(() => {
    storage.getItem().then(updateDate, () => updateDate(null))
  }, [storage])

  const setDate = async (text: string) => {
    await storage.setItem(text)
    updateDate(text)
  }
  return { date, setDate }
}

const isInHidePeriod = (date: string | null) => {
  if (!date) return false
  const start = new Date(date)
  const now = new Date()
  // A date in the future doesn't count: the device's clock was set back since.
  return start <= now && now <= addDays(start, HIDDEN_DAYS)
}

/** Whether to show the banner, given the `date` of `useUrgencyBannerDate`. `hideBanner` hides it at once. */
export const useIsBannerVisible = (date: string | null | undefined) => {
  const [banner, setBanner] = useState<{ date?: string | null; isVisible: boolean }>({ isVisible: false })
  // Only decided when the date changes: the banner must not appear in the middle of a conversation, when the two days are over.
  if (date !== banner.date) setBanner({ date, isVisible: date !== undefined && !isInHidePeriod(date) })
  return {
    isVisible: banner.isVisible,
    hideBanner: () => setBanner({ date, isVisible: false }),
  }
}

/** The state of the banner with the emergency number, which a person can dismiss. */
export const useUrgencyBanner = () => {
  const { date, setDate } = useUrgencyBannerDate()
  const { isVisible, hideBanner } = useIsBannerVisible(date)
  const dismiss = () => {
    // Storing the date takes a moment, and may fail. The banner disappears in any case.
    hideBanner()
    setDate(String(new Date())).catch(noop)
  }
  return { isVisible, dismiss }
}
