/*
 * Asks the server for a patient's deliveries and fills the gaps in its answer, so that callers can
 * loop over orders and items without null checks.
 */
import type { SupplyOrdersData } from '@zelto/wire/supplies'
import { gql, type GraphQLClient } from './graphql'
import { queryGraphQL } from './graphqlRequests'

const SUPPLY_ORDERS = gql`
  query GetSupplyOrders($zeltoId: String!) {
    patientSupplyDeliveries(zeltoId: $zeltoId) {
      zeltoId
      deliveries {
        orderId
        shippedDate
        carrier
        trackingNumber
        trackingUrl
        address
        items {
          title
          quantity
        }
      }
    }
  }
`

/** The orders that were shipped to a patient, the newest first. */
export const getSupplyOrders = async (zeltoId: string, client: GraphQLClient) => {
  const failureText = 'Error fetching supply orders'
  const data = await queryGraphQL<SupplyOrdersData>(client, {
    query: SUPPLY_ORDERS,
    variables: { zeltoId },
    failureText,
  })
  // Without the outer record the request counts as failed. A record whose `deliveries` is null is
  // a valid answer and gives an empty list.
  if (!data?.patientSupplyDeliveries) throw new Error(failureText)
  return (data.patientSupplyDeliveries.deliveries ?? []).map(order => ({
    ...order,
    items: order.items ?? [],
  }))
}
