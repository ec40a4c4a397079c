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
import { getDaysSinceRecentOrder, RecentOrderWarning } from './RecentOrderWarning'
import { SupplyOrderCard } from './SupplyOrderCard'

/** Centres its children, and limits their width in wide windows. */
const Column = ({ children }: { children: ReactNode }) => (
  <Flex direction="column" align="center" paddingBottom={2}>
    <Flex direction="column" gap={2} width="100%" maxWidth={571}>
      {children}
    </Flex>
  </Flex>
)

interface HeaderProps {
  requestSupplies: () => void
  isLoading: boolean
  hasFailed: boolean
  tryAgain: () => void
}

/** The part above the orders, with the button that requests more supplies. */
const Header = ({ requestSupplies, isLoading, hasFailed, tryAgain }: HeaderProps) => (
  <Column>
    <Box backgroundColor="blue100" borderRadius="D" padding={2.5}>
      <BodyText size="small" text={messages.supplyShipmentsInfo} />
    </Box>
    <Button
      size="small"
      variant="outline"
      text={messages.request}
      testID="request-supplies-button"
      onPress={requestSupplies}
    />
    {hasFailed && (
      <Callout
        title={messages.supplyOrdersNotLoaded}
        primaryActionProps={{ labelMessage: messages.tryAgain, onPress: tryAgain }}
      />
    )}
    {isLoading && (
      <Box testID="orders-loading">
        <Spinner />
      </Box>
    )}
  </Column>
)

interface Props extends Pick<ComponentProps<typeof LegendList>, 'contentContainerStyle'> {
  /** The client that loads the orders. By default it comes from the context. */
  gqlClient: GraphQLClient
  /** The id of the patient. By default it comes from the context. */
  zeltoId: string
  /** The orders, if the caller already has them. Without any, they are loaded. */
  supplyOrders?: SupplyOrder[]
  detailsClickHandler: (order: SupplyOrder) => void
  /** Opens the form that requests more supplies. */
  supplyRequestClickHandler: () => void
  getHelpClickHandler: () => void
  openCarrierTrackingUrl: (url: string) => void
}

/** Lists the supplies that were sent to a patient, and lets them request more. */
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
    const givenOrders = supplyOrders?.length ? supplyOrders : undefined
    const { data, isLoading, hasFailed, tryAgain } = useLoad(
      async () => givenOrders ?? getSupplyOrders(zeltoId, gqlClient),
      zeltoId,
    )
    const orders = givenOrders ?? data
    // The list stays mounted below other screens. When the patient returns to it, there may be a new order. Orders that the
    // caller has passed aren't loaded here, so only the caller can update them.
    useAppeared(() => {
      if (!isLoading) tryAgain()
    })

    const daysSinceRecentOrder = getDaysSinceRecentOrder(orders)
    const [isWarningOpen, setWarningOpen] = useState(false)
    const closeWarning = () => setWarningOpen(false)
    const requestSupplies = () => {
      // While the orders load, or if that has failed, nobody knows of a recent one. The patient can request supplies all the
      // same.
      if (daysSinceRecentOrder === undefined) supplyRequestClickHandler()
      else setWarningOpen(true)
    }

    return (
      <>
        <LegendList
          contentContainerStyle={contentContainerStyle}
          data={orders ?? []}
          keyExtractor={({ orderId }) => orderId}
          renderItem={({ item: order }) => (
            <Column>
              <SupplyOrderCard
                order={order}
                onClick={() => detailsClickHandler(order)}
                getHelpClickHandler={getHelpClickHandler}
                openCarrierTrackingUrl={openCarrierTrackingUrl}
              />
            </Column>
          )}
          ListHeaderComponent={
            <Header {...{ requestSupplies, hasFailed, tryAgain }} isLoading={isLoading && !orders} />
          }
          estimatedItemSize={150}
          recycleItems={false}
          // In a browser, the list can then be scrolled by keyboard.
          tabIndex={0}
          style={{ flex: 1 }}
        />
        <RecentOrderWarning
          isOpen={isWarningOpen}
          daysAgo={daysSinceRecentOrder}
          onClose={closeWarning}
          // The orders are already visible behind the warning.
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
