import { useStorage } from '@zelto/ui-kit/hooks/useStorage'
import { addDays } from '@zelto/utils/days'
import { noop } from '@zelto/utils/noop'
import { useEffect, useMemo, useState } from 'react'
import { URGENCY_BANNER_KEY } from './urgencyBannerKey'

const HIDDEN_DAYS = 2

/** When the banner was last dismissed, as the text of a `Date`. It is undefined until it is read, and null if it never was. */
export const useUrgencyBannerDate = () => {
  const storage = useStorage(URGENCY_BANNER_KEY)
  const [date, takeDate] = useState<string | null>()
  useEffect(() => {
    storage.getItem().then(takeDate, () => takeDate(null))
  }, [storage])
  const setDate = async (text: string) => {
    await storage.setItem(text)
    takeDate(text)
  }
  return { date, setDate }
}

const isInHidePeriod = (date: string) => {
  const start = new Date(date)
  const now = new Date()
  return start <= now && now <= addDays(start, HIDDEN_DAYS)
}

/** Whether the banner is shown, if it was last dismissed at this time. */
export const useIsBannerVisible = (date: string | null | undefined) => {
  const [isHidden, setIsHidden] = useState(false)
  const isDismissed = useMemo(() => !!date && isInHidePeriod(date), [date])
  return { isVisible: date !== undefined && !isDismissed && !isHidden, hideBanner: () => setIsHidden(true) }
}

/** The state of a banner that a person can dismiss. */
export const useUrgencyBanner = () => {
  const { date, setDate } = useUrgencyBannerDate()
  const { isVisible, hideBanner } = useIsBannerVisible(date)
  const dismiss = () => {
    hideBanner()
    setDate(String(new Date())).catch(noop)
  }
  return { isVisible, dismiss }
}
