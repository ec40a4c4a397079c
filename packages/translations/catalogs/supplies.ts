/*
 * Holds the texts about ordered supplies: asking for more, following a shipment and warning about
 * a recent order. ORDERS_EMAIL is put into its text by ${...} when the module loads, while
 * {carrier}, {date} and {count} stay in the strings as placeholders for later values.
 */
import { catalog } from '../catalog'
import { ORDERS_EMAIL } from '../names'

/**
 * In recentlyShippedInfo the exact case =0 wins over other, so daysAgo 0 reads "it shipped today",
 * 1 "1 day ago" and 3 "3 days ago". "ago" and "hace" stand inside the branches because neither
 * fits beside "today" or "hoy".
 */
export const supplies = catalog({
  request: ['Request More Supplies', 'Solicitar más suministros'],
  supplyShipmentsInfo: [
    `Your orders are listed here once they have shipped. Orders ship 1-2 business days after you submit your request. We'll email you an order confirmation from ${ORDERS_EMAIL}.`,
    `Sus pedidos aparecen aquí una vez que se envían. Los pedidos se envían 1 o 2 días hábiles después de su solicitud. Le mandaremos la confirmación del pedido por correo electrónico desde ${ORDERS_EMAIL}.`,
  ],
  recentlyShippedInfo: [
    'You recently placed an order for supplies and it shipped {daysAgo, plural, =0 {today} one {# day ago} other {# days ago}}. Are you sure you want to continue?',
    'Hace poco hizo un pedido de suministros, que se envió {daysAgo, plural, =0 {hoy} one {hace # día} other {hace # días}}. ¿Confirma que desea continuar?',
  ],
  continueRequest: ['Yes, continue', ''],
  viewPastOrders: ['Cancel and view past orders', ''],
  trackViaCarrier: ['Track via {carrier}', 'Rastrear con {carrier}'],
  getHelp: ['Get Help', 'Obtener ayuda'],
  supplyOrdersNotLoaded: ['We could not load your orders.', 'No pudimos cargar sus pedidos.'],

  itemCount: ['{count, plural, one {# item} =0 {# item} other {# items}}', ''],
  itemsShipped: ['{count, plural, one {# item} =0 {# item} other {# items}} shipped {date}', ''],
  tracking: ['Tracking: ', ''],
  orderId: ['Order ID', ''],
  shippingDate: ['Shipping Date', ''],
  shippedVia: ['Shipped via {carrier}', ''],
  shippedTo: ['Address', ''],
  track: ['Track', ''],
})
