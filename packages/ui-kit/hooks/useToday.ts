import { startOfDay } from '@zelto/utils/days'
import { useClock } from './useClock'

/** The time at which today began. It changes at midnight, also while nothing else does, and with the time zone. */
export const useToday = () => useClock(() => +startOfDay(Date.now()))
