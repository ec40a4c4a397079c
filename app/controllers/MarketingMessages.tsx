import { BrazeView } from '@zelto/platform/marketing'

export const MarketingMessages = () => <BrazeView delayTimer={2000} />
