/*
 * Shows the supply orders of the patient and links each one to its details, to help and to a
 * request for more. The list and the order in the modal share one set of handlers, so help and
 * carrier tracking work the same in both. The screen loads nothing itself: an order reaches the
 * modal straight from the click in the list.
 */
import { Card } from '@zelto/components/cards/Card'
import { SupplyOrderDetails } from '@zelto/experiences/supplies/SupplyOrderDetails'
import { SupplyOrders } from '@zelto/experiences/supplies/SupplyOrders'
import { type ScreenProps } from '@zelto/platform/navigation'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { StyleSheet, View } from 'react-native'
import { ContentColumn } from '../../components/layout/ContentColumn'
import { appSwitchToLink } from '../../navigation/appSwitchToLink'
import { navigateToBasicModal } from '../../navigation/modals'
import { MY_SUPPLY_ORDERS_SCREEN_ID } from '../../navigation/screenIds'
import { navigateToSupplyRequestScreen, navigateToZendeskScreen } from '../../navigation/screens'
import { useMainScreen } from '../../navigation/screenTracking'

/**
 * The styles are built once, when the module loads, so the padding of the card follows the window
 * size at that moment and not a later change.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  // The list needs each side by its own name, and ignores `paddingVertical`.
  content: {
    paddingTop: Space[6],
    paddingBottom: Space[6],
    paddingLeft: Sizes.GUTTER_SIZE_LARGE,
    paddingRight: Sizes.GUTTER_SIZE_LARGE,
  },
  details: { paddingVertical: Space[6] },
  // With large letters, long words need the room on narrow phones.
  card: { padding: Space[Sizes.isWindowSm() ? 4 : 6] },
})

const handlers = {
  // The wrapper keeps arguments of the click from reaching the navigation function.
  getHelpClickHandler: () => navigateToZendeskScreen(),
  openCarrierTrackingUrl: (url: string) => void appSwitchToLink(url),
}

/** The supplies that were sent to the patient. */
const MySupplyOrdersScreen = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  // The title of the modal is formatted at the click, from the number of items in the order and
  // its shipping date. An order with three items passes a count of 3.
  return (
    <View style={styles.page} testID="supply-orders">
      <SupplyOrders
        {...handlers}
        contentContainerStyle={styles.content}
        detailsClickHandler={order =>
          void navigateToBasicModal({
            titleText: intlFormatMessage(messages.itemsShipped, {
              count: order.items.length,
              date: order.shippedDate,
            }),
            children: (
              <ContentColumn fills={false} style={styles.details}>
                <Card style={styles.card}>
                  <SupplyOrderDetails order={order} {...handlers} />
                </Card>
              </ContentColumn>
            ),
          })
        }
        supplyRequestClickHandler={() =>
          navigateToSupplyRequestScreen({ previousScreenId: MY_SUPPLY_ORDERS_SCREEN_ID })
        }
      />
    </View>
  )
}
MySupplyOrdersScreen.options = { topBar: { visible: true, title: { text: messages.mySupplyShipments } } }

export default MySupplyOrdersScreen
