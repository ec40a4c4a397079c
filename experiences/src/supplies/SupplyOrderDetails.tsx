import { messages } from '@zelto/translations/messages'
import { Button } from '@zelto/ui-kit/components/button/Button'
import { BodyText } from '@zelto/ui-kit/components/text/Text'
import { Box, Flex, FlexItem } from '@zelto/ui-kit/core/layout'
import { type KitMessage } from '@zelto/ui-kit/intl/kitMessage'
import { type SupplyOrder } from '@zelto/wire/supplies'
import { type ReactNode } from 'react'
import { GetHelpButton } from './GetHelpButton'

interface RowProps {
  title: KitMessage
  /** A grey text below the title. */
  note?: string
  /** A text at the right. */
  value?: string
  /** Other content for the right. */
  children?: ReactNode
}

const Row = ({ title, note, value, children }: RowProps) => (
  <Flex
    align="center"
    justify="space-between"
    gap={2}
    minHeight={48}
    paddingVertical={1}
    borderBottomWidth="thin"
    borderBottomColor="gray100"
  >
    <FlexItem shrink={1}>
      <BodyText weight="bold" text={title} />
      {!!note && <BodyText color="gray500" text={note} />}
    </FlexItem>
    {!!value && (
      <FlexItem shrink={1}>
        <BodyText textAlign="right" text={value} />
      </FlexItem>
    )}
    {children}
  </Flex>
)

interface Props {
  order: SupplyOrder
  getHelpClickHandler: () => void
  openCarrierTrackingUrl?: (url: string) => void
}

/** Shows all details of an order. Without an `openCarrierTrackingUrl`, there is no button that tracks the parcel. */
export const SupplyOrderDetails = ({ order, getHelpClickHandler, openCarrierTrackingUrl }: Props) => {
  const { orderId, shippedDate, carrier, trackingNumber, trackingUrl, address, items } = order
  const track = trackingUrl && openCarrierTrackingUrl && (() => openCarrierTrackingUrl(trackingUrl))
  return (
    <Box width="100%" testID="supply-order-details">
      <Row title={messages.orderId} value={orderId} />
      <Row title={messages.shippingDate} value={shippedDate} />
      {!!carrier && !!trackingNumber && (
        <Row
          title={{ message: messages.shippedVia, values: { carrier } }}
          note={trackingNumber}
          // At the right is the button that tracks the parcel. Without it, the number stands there once more, so that the row
          // looks like those above it.
          value={track ? undefined : trackingNumber}
        >
          {track && (
            <Button
              size="small"
              variant="text"
              after="chevron-right"
              text={messages.track}
              testID="track-via-carrier-button"
              onPress={track}
            />
          )}
        </Row>
      )}
      <Row title={messages.shippedTo} note={address} />
      <Box height={24} />
      <Row title={{ message: messages.itemCount, values: { count: items.length } }} />
      {items.map(({ title, quantity }, index) => (
        // Not the title as the key: an order may contain the same item twice.
        <Row key={index} title={title}>
          {/* Not the `value` of the row, which shrinks beside a long title: a number would then break into two lines. */}
          <BodyText text={quantity} />
        </Row>
      ))}
      <Flex justify="center" paddingTop={3}>
        <GetHelpButton onPress={getHelpClickHandler} />
      </Flex>
    </Box>
  )
}
