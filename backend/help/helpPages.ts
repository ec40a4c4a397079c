import type { BilingualText } from '../language'

export interface HelpPage {
  title: BilingualText
  /** Paragraphs. */
  texts: BilingualText[]
  /** What to do, one after the other. */
  steps?: BilingualText[]
  /** The paths of pages that help further. */
  related: string[]
}

const METERS = 'sections/meters'
const PAIRING = 'articles/4549521677587'
const SCALES = 'sections/scales'
const CUFFS = 'articles/blood-pressure-cuffs'
const STARTER_KIT = 'sections/starter-kit'
const RESUPPLY = 'articles/resupply'
const LABS = 'categories/360003465833-Labs'
const BILLING = 'categories/360003494613-Eligibility-and-Billing'
const APP = 'categories/360002765874-App-and-Web-Support'
const SUPPLIES = 'categories/115001041487-Supplies-and-Shipping'

/** The pages that the app links to, by their paths below the language. */
export const HELP_PAGES: Record<string, HelpPage> = {
  '': {
    title: ['How can we help?', '¿En qué podemos ayudarle?'],
    texts: [
      [
        'Here you find help with your devices, your supplies and the app.',
        'Aquí encontrará ayuda con sus dispositivos, sus suministros y la aplicación.',
      ],
      [
        'Questions about your treatment are for your care team: please write to them in the chat.',
        'Las preguntas sobre su tratamiento son para su equipo de atención: escríbale en el chat.',
      ],
    ],
    related: [APP, METERS, SCALES, CUFFS, SUPPLIES, LABS, BILLING],
  },
  [METERS]: {
    title: ['Blood meter', 'Medidor de sangre'],
    texts: [
      [
        'Your Zelto meter measures glucose and ketones, each with strips of its own.',
        'Su medidor Zelto mide la glucosa y las cetonas, con tiras distintas para cada una.',
      ],
      ['If the screen shows a message:', 'Si la pantalla muestra un mensaje:'],
    ],
    steps: [
      [
        'Take the strip out and try again with a new one. A strip can be used only once.',
        'Saque la tira e inténtelo de nuevo con una nueva. Cada tira sirve una sola vez.',
      ],
      [
        'If the message is about the temperature, leave the meter in a warm room for half an hour.',
        'Si el mensaje se refiere a la temperatura, deje el medidor media hora en una habitación templada.',
      ],
      [
        'If it is about the batteries, or if the screen stays dark, put in new ones.',
        'Si se refiere a las pilas, o si la pantalla sigue apagada, ponga unas nuevas.',
      ],
    ],
    related: [PAIRING, RESUPPLY],
  },
  [PAIRING]: {
    title: ['Pair and sync your blood meter', 'Vincular y sincronizar su medidor de sangre'],
    texts: [
      [
        'Once the meter is paired, its readings come into the app by themselves.',
        'Una vez vinculado el medidor, sus lecturas llegan solas a la aplicación.',
      ],
    ],
    steps: [
      ['Turn on Bluetooth on your phone.', 'Active el Bluetooth en su teléfono.'],
      [
        'Turn the meter on and put it next to your phone.',
        'Encienda el medidor y póngalo junto a su teléfono.',
      ],
      [
        'Choose “Pair meter” in the app, and compare the serial number with the one on the meter.',
        'Elija “Vincular medidor” en la aplicación y compare el número de serie con el del medidor.',
      ],
      [
        'Leave the app open until it says that it is done.',
        'Mantenga abierta la aplicación hasta que le avise de que ha terminado.',
      ],
    ],
    related: [METERS],
  },
  [SCALES]: {
    title: ['Scale', 'Báscula'],
    texts: [
      [
        'Your scale sends your weight to the app by itself.',
        'Su báscula envía su peso a la aplicación por sí sola.',
      ],
      ['If a weight is missing:', 'Si falta un peso:'],
    ],
    steps: [
      [
        'Put the scale on a hard, level floor, not on a carpet.',
        'Ponga la báscula sobre un suelo duro y nivelado, no sobre una alfombra.',
      ],
      [
        'Stand still until the number stops blinking.',
        'Quédese quieto hasta que el número deje de parpadear.',
      ],
      [
        'If the weight isn’t in the app after an hour, enter it there yourself.',
        'Si después de una hora el peso no está en la aplicación, ingréselo allí usted mismo.',
      ],
    ],
    related: [APP],
  },
  [CUFFS]: {
    title: ['Blood pressure cuff', 'Tensiómetro'],
    texts: [
      [
        'If the cuff shows an error, or no numbers at all:',
        'Si el tensiómetro muestra un error, o ningún número:',
      ],
    ],
    steps: [
      [
        'Put the cuff around your bare upper arm, with the tube pointing to your hand.',
        'Póngase el brazalete en el brazo desnudo, por encima del codo, con el tubo hacia la mano.',
      ],
      [
        'Sit still and don’t talk until it has finished.',
        'Quédese sentado, sin moverse ni hablar, hasta que termine.',
      ],
      ['If that doesn’t help, put in new batteries.', 'Si eso no ayuda, ponga pilas nuevas.'],
    ],
    related: [SUPPLIES],
  },
  [STARTER_KIT]: {
    title: ['Your starter kit', 'Su kit de inicio'],
    texts: [
      [
        'It has your meter, strips and a scale that sends your weight to the app.',
        'Contiene su medidor, tiras y una báscula que envía su peso a la aplicación.',
      ],
    ],
    related: [METERS, SCALES, SUPPLIES],
  },
  [RESUPPLY]: {
    title: ['Order more strips', 'Pedir más tiras'],
    texts: [
      [
        'You can request strips and lancets in the app, under “Request supplies”. They usually arrive within a week.',
        'Puede solicitar tiras y lancetas en la aplicación, en “Solicitar suministros”. Suelen llegar en una semana.',
      ],
      [
        'Please order while you still have enough for ten days.',
        'Haga su pedido cuando todavía tenga suficientes para diez días.',
      ],
    ],
    related: [SUPPLIES],
  },
  [LABS]: {
    title: ['Lab orders and status', 'Órdenes de laboratorio y su estado'],
    texts: [
      [
        'When a lab test is due, you get the order in the app. Take it to the lab, on your phone or printed.',
        'Cuando le toca un análisis, recibe la orden en la aplicación. Llévela al laboratorio, en su teléfono o impresa.',
      ],
      [
        'Results reach your care team within a few days. They will go through them with you.',
        'Los resultados llegan a su equipo de atención en unos días. Lo revisarán con usted.',
      ],
    ],
    related: [BILLING],
  },
  [BILLING]: {
    title: ['Insurance coverage and billing', 'Cobertura del seguro y facturación'],
    texts: [
      [
        'For most people their employer or their health plan pays for the programme.',
        'A la mayoría de las personas el programa se lo paga su empleador o su plan de salud.',
      ],
      [
        'If you have a new insurance, please send us a photo of both sides of the card.',
        'Si tiene un seguro nuevo, envíenos una foto de ambos lados de la tarjeta.',
      ],
    ],
    related: [LABS],
  },
  [APP]: {
    title: ['App and website', 'Aplicación y sitio web'],
    texts: [['If something in the app doesn’t work:', 'Si algo no funciona en la aplicación:']],
    steps: [
      [
        'Check whether your phone has a connection to the internet.',
        'Compruebe si su teléfono tiene conexión a internet.',
      ],
      ['Close the app and open it again.', 'Cierre la aplicación y vuelva a abrirla.'],
      [
        'See whether there is an update for it in your phone’s store.',
        'Mire si hay una actualización en la tienda de su teléfono.',
      ],
    ],
    related: [PAIRING, SCALES],
  },
  [SUPPLIES]: {
    title: ['Supplies and shipping', 'Suministros y envíos'],
    texts: [
      [
        'The app shows where your order is, under “My supply orders”.',
        'La aplicación muestra dónde está su pedido, en “Mis pedidos de suministros”.',
      ],
      [
        'If you have moved, please change your address in your profile before you order.',
        'Si se ha mudado, cambie su dirección en su perfil antes de hacer un pedido.',
      ],
    ],
    related: [RESUPPLY],
  },
}
