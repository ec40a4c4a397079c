/** POST /api/v1/users/{zeltoId}/braze, answered without a body. */
export interface MarketingEvents {
  events: {
    name: string
    /** In ISO 8601 */
    time: string
  }[]
}
