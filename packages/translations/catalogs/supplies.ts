import { catalog } from '../catalog'

export const supplies = catalog({
  request: ['Request More Supplies', 'Solicitar más suministros'],
  supplyShipmentsInfo: [
    "Your orders are listed here once they have shipped. Orders ship 1-2 business days after you submit your request. We'll email you an order confirmation.",
    'Sus pedidos aparecen aquí una vez que se envían. Los pedidos se envían 1 o 2 días hábiles después de su solicitud. Le mandaremos la confirmación del pedido por correo electrónico.',
  ],
  recentlyShippedInfo: [
    'You recently placed an order for supplies and it shipped {daysAgo} days ago. Are you sure you want to continue?',
    'Hace poco hizo un pedido de suministros, que se envió hace {daysAgo} días. ¿Confirma que desea continuar?',
  ],
  trackViaCarrier: ['Track via {carrier}', 'Rastrear con {carrier}'],
  getHelp: ['Get Help', 'Obtener ayuda'],
})
