import { withZelto } from '@zelto/components/context/ZeltoContext'
import { Callout } from '@zelto/components/notices/Callout'
import { useAppeared } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { Button } from '@zelto/ui-kit/components/button/Button'
import { Spinner } from '@zelto/ui-kit/components/Spinner'
import { BodyText } from '@zelto/ui-kit/components/text/Text'
import { Box, Flex } from '@zelto/ui-kit/core/layout'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { type GraphQLClient } from '@zelto/utils/graphql'
import { getSupplyOrders } from '@zelto/utils/supplyOrders'
import { type SupplyOrder } from '@zelto/wire/supplies'
import { useState } from 'react'
import { daysSinceRecentOrder, RecentOrderWarning } from './RecentOrderWarning'
import { SupplyOrderCard } from './SupplyOrderCard'

interface Props {
  gqlClient?: GraphQLClient
  zeltoId?: string
  /** Shown in place of those that it would load. */
  supplyOrders?: SupplyOrder[]
  detailsClickHandler: (order: SupplyOrder) => void
  supplyRequestClickHandler: () => void
  getHelpClickHandler: () => void
  openCarrierTrackingUrl: (url: string) => void
}

/** The supplies that were sent to a patient, and the way to more of them. */
export const SupplyOrders = withZelto(
  ({
    gqlClient,
    zeltoId,
    supplyOrders,
    detailsClickHandler,
    supplyRequestClickHandler,
    ...handlers
  }: Props) => {
    const given = supplyOrders?.length ? supplyOrders : undefined
    const { data, isLoading, hasFailed, tryAgain } = useLoad(
      async () => given ?? getSupplyOrders(zeltoId!, gqlClient!),
      zeltoId,
    )
    // Something may have been ordered meanwhile.
    useAppeared(() => {
      if (!isLoading) tryAgain()
    })
    const orders = given ?? data
    const daysAgo = daysSinceRecentOrder(orders)
    const [isWarned, setWarned] = useState(false)
    const closeWarning = () => setWarned(false)
    return (
      <Flex direction="column" gap={2} width="100%" maxWidth={571}>
        <Box backgroundColor="blue100" borderRadius="B" padding={2}>
          <BodyText size="small" text={messages.supplyShipmentsInfo} />
        </Box>
        <Button
          size="small"
          variant="outline"
          text={messages.request}
          testID="request-supplies-button"
          onPress={() => (daysAgo === undefined ? supplyRequestClickHandler() : setWarned(true))}
        />
        {hasFailed && (
          <Callout
            title={messages.supplyOrdersNotLoaded}
            primaryActionProps={{ labelMessage: messages.tryAgain, onPress: tryAgain }}
          />
        )}
        {!orders && isLoading && (
          <Box testID="orders-loading">
            <Spinner />
          </Box>
        )}
        {orders?.map(order => (
          <SupplyOrderCard
            key={order.orderId}
            order={order}
            onClick={() => detailsClickHandler(order)}
            {...handlers}
          />
        ))}
        <RecentOrderWarning
          isOpen={isWarned}
          daysAgo={daysAgo}
          onDismiss={closeWarning}
          onClose={closeWarning}
          onContinue={() => {
            closeWarning()
            supplyRequestClickHandler()
          }}
        />
      </Flex>
    )
  },
)
