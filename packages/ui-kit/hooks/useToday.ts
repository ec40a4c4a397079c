import { startOfDay } from '@zelto/utils/days'
import { useClock } from './useClock'

/** The time at which today began. The component is drawn again at midnight, and when the time zone changes. */
export const useToday = () => useClock(() => +startOfDay(Date.now()))
