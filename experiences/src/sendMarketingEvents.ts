import { type RestClient } from '@zelto/components/context/clients'
import { type MarketingEvents } from '@zelto/wire/marketingEvents'

/** Tells the marketing service what a person has done. Nobody waits for it. */
export const sendMarketingEvents = (
  client: Pick<RestClient, 'post'>,
  zeltoId: string,
  body: MarketingEvents,
) => void client.post(`/api/v1/users/${encodeURIComponent(zeltoId)}/braze`, body).catch(() => {})
