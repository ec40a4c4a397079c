import { LegendList } from '@legendapp/list/react-native'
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
import { type ComponentProps, type ReactNode, useState } from 'react'
import { daysSinceRecentOrder, RecentOrderWarning } from './RecentOrderWarning'
import { SupplyOrderCard } from './SupplyOrderCard'

/** In wide windows a column. */
const Row = ({ children }: { children: ReactNode }) => (
  <Flex direction="column" align="center" paddingBottom={2}>
    <Flex direction="column" gap={2} width="100%" maxWidth={571}>
      {children}
    </Flex>
  </Flex>
)

interface Props extends Pick<ComponentProps<typeof LegendList>, 'contentContainerStyle'> {
  gqlClient?: GraphQLClient
  zeltoId?: string
  /** The orders, if the host has them. Without any, they are loaded with the client, which the context gives. */
  supplyOrders?: SupplyOrder[]
  detailsClickHandler: (order: SupplyOrder) => void
  supplyRequestClickHandler: () => void
  getHelpClickHandler: () => void
  openCarrierTrackingUrl: (url: string) => void
}

/** The supplies that were sent to a patient, and the way to more of them. Only the orders near the window are drawn. */
export const SupplyOrders = withZelto(
  ({
    gqlClient,
    zeltoId,
    supplyOrders,
    detailsClickHandler,
    supplyRequestClickHandler,
    getHelpClickHandler,
    openCarrierTrackingUrl,
    contentContainerStyle,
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
    const header = (
      <Row>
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
      </Row>
    )
    return (
      <>
        <LegendList
          contentContainerStyle={contentContainerStyle}
          data={orders ?? []}
          keyExtractor={({ orderId }) => orderId}
          renderItem={({ item: order }) => (
            <Row>
              <SupplyOrderCard
                order={order}
                onClick={() => detailsClickHandler(order)}
                getHelpClickHandler={getHelpClickHandler}
                openCarrierTrackingUrl={openCarrierTrackingUrl}
              />
            </Row>
          )}
          ListHeaderComponent={header}
          estimatedItemSize={150}
          recycleItems={false}
          // The keyboard can scroll it.
          tabIndex={0}
          style={{ flex: 1 }}
        />
        <RecentOrderWarning
          isOpen={isWarned}
          daysAgo={daysAgo}
          onClose={closeWarning}
          // The orders are on show here.
          onViewOrders={closeWarning}
          onContinue={() => {
            closeWarning()
            supplyRequestClickHandler()
          }}
        />
      </>
    )
  },
)
