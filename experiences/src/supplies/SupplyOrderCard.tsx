/*
 * Draws one shipped order as a row: a column of text and buttons that takes up the free width,
 * then a chevron. The card keeps no state and opens nothing itself; each press goes to a callback
 * from the caller. What appears depends on which tracking facts the order has.
 */
import { Card } from '@zelto/components/cards/Card'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { messages } from '@zelto/translations/messages'
import { Button } from '@zelto/ui-kit/components/button/Button'
import { IconPressable } from '@zelto/ui-kit/components/button/IconPressable'
import { BodyText } from '@zelto/ui-kit/components/text/Text'
import { Flex, FlexItem } from '@zelto/ui-kit/core/layout'
import { type SupplyOrder } from '@zelto/wire/supplies'
import { StyleSheet } from 'react-native'
import { GetHelpButton } from './GetHelpButton'

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 20 },
})

interface Props {
  order: SupplyOrder
  /** Shows the details of the order. */
  onClick: () => void
  getHelpClickHandler: () => void
  /**
   * Gets the order's `trackingUrl`, and is only called for an order that has both that and a
   * carrier, because the button's label names the carrier. The number is shown independently:
   * carrier "USPS" with number "9400" and a null URL gives the number without a button.
   */
  openCarrierTrackingUrl: (url: string) => void
}

/** An order in the list, with buttons that track the parcel, ask for help and show the details. */
export const SupplyOrderCard = ({ order, onClick, getHelpClickHandler, openCarrierTrackingUrl }: Props) => {
  const { items, shippedDate, carrier, trackingNumber, trackingUrl } = order
  // Counts the entries of `items`, not their quantities: a single entry with quantity "200" counts
  // as 1. The title is also the accessibility label of the chevron, which has no text of its own.
  const title = useMessageText(messages.itemsShipped, { count: items.length, date: shippedDate })
  // Read even if there is no tracking number, since a hook can't be called conditionally.
  const tracking = useMessageText(messages.tracking)
  return (
    <Card testID="supply-order-card" style={styles.card}>
      <FlexItem grow={1} shrink={1}>
        <Flex direction="column" gap={1}>
          <BodyText size="large" weight="bold" text={title} />
          {!!trackingNumber && (
            <BodyText>
              {tracking}
              <BodyText color="gray500" text={trackingNumber} />
            </BodyText>
          )}
          <Flex wrap="wrap" gap={1}>
            {!!carrier && !!trackingUrl && (
              <Button
                size="small"
                text={{ message: messages.trackViaCarrier, values: { carrier } }}
                testID="track-via-carrier-button"
                onPress={() => openCarrierTrackingUrl(trackingUrl)}
              />
            )}
            <GetHelpButton onPress={getHelpClickHandler} />
          </Flex>
        </Flex>
      </FlexItem>
      <IconPressable
        name="chevron-right"
        width={24}
        height={24}
        stroke="funcBlue700"
        accessibilityLabel={title}
        testID="details-button"
        onPress={onClick}
      />
    </Card>
  )
}
