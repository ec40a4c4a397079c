import type { SupplyOrdersData } from '@zelto/wire/supplies'
import { askGraphQL } from './askGraphQL'
import { gql, type GraphQLClient } from './graphql'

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

/** What was sent to the patient, the newest first. */
export const getSupplyOrders = async (zeltoId: string, client: GraphQLClient) => {
  const data = await askGraphQL<SupplyOrdersData>(client, SUPPLY_ORDERS, { zeltoId }, FAILURE)
  if (!data?.patientSupplyDeliveries) throw new Error(FAILURE)
  return (data.patientSupplyDeliveries.deliveries ?? []).map(order => ({
    ...order,
    items: order.items ?? [],
  }))
}
