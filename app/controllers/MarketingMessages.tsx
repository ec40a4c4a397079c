/*
 * Places Braze's message view in the app, with a delay and a window check.
 */
import { BrazeView } from '@zelto/platform/marketing'
import { whenNoWindowIsOpen } from '../navigation/openWindows'

export const MarketingMessages = () => <BrazeView delayTimer={2000} whenNoWindowIsOpen={whenNoWindowIsOpen} />
