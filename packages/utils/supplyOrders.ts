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

const FAILURE = 'Error fetching supply orders'

/** The orders that were shipped to a patient, the newest first. */
export const getSupplyOrders = async (zeltoId: string, client: GraphQLClient) => {
  const data = await queryGraphQL<SupplyOrdersData>(client, SUPPLY_ORDERS, { zeltoId }, FAILURE)
  if (!data?.patientSupplyDeliveries) throw new Error(FAILURE)
  return (data.patientSupplyDeliveries.deliveries ?? []).map(order => ({
    ...order,
    items: order.items ?? [],
  }))
}
