/*
 * Shows the supply orders and the two order forms in their various states. The states are reached
 * through props and stubs instead of real requests: a form is told its outcome, and the order list
 * gets a client whose query never settles or yields an error. Small wrappers hold the props a
 * screen requires and let a sample override some of them. Orders with less data are derived from
 * one full order.
 */
import { StarterKitScreen } from '@zelto/experiences/starterKit/StarterKitScreen'
import { RecentlyOrderedModal } from '@zelto/experiences/supplies/RecentlyOrderedModal'
import { RequestSuppliesScreen } from '@zelto/experiences/supplies/RequestSuppliesScreen'
import { SuccessScreen } from '@zelto/experiences/supplies/SuccessScreen'
import { SupplyOrderCard } from '@zelto/experiences/supplies/SupplyOrderCard'
import { SupplyOrderDetails } from '@zelto/experiences/supplies/SupplyOrderDetails'
import { SupplyOrders } from '@zelto/experiences/supplies/SupplyOrders'
import { type GraphQLClient } from '@zelto/utils/graphql'
import { noop } from '@zelto/utils/noop'
import { type SupplyOrder } from '@zelto/wire/supplies'
import { type ComponentProps } from 'react'
import { View } from 'react-native'
import { type Page } from '../Page'
import { pictures } from '../pictures'

/**
 * The complete case, with carrier, number and tracking page. The other orders copy it and blank
 * out fields, so a change here shows up in them too.
 */
const ORDER: SupplyOrder = {
  orderId: 'ZS-20418',
  shippedDate: '2026-03-02',
  carrier: 'USPS',
  trackingNumber: '9400000000020418',
  trackingUrl: 'https://tracking.example.com',
  address: '12 Harbor Street, Oakland, CA 94607',
  items: [
    { title: 'Glucose strips', quantity: '100' },
    { title: 'Lancets', quantity: '200' },
  ],
}
/**
 * The overrides come after the spread and so replace the three tracking fields with null. The copy
 * is shallow: the items array is the same one as in ORDER and must not be mutated.
 */
const UNTRACKED = { ...ORDER, orderId: 'ZS-17730', carrier: null, trackingNumber: null, trackingUrl: null }

const orderHandlers = { getHelpClickHandler: noop, openCarrierTrackingUrl: noop }

/**
 * The query decides which state is shown. The client consists of that one method, and the cast
 * through unknown hides this from the type checker, so another client method called by
 * SupplyOrders would compile and then fail when run.
 */
const Orders = ({ query }: { query: () => Promise<object> }) => (
  <SupplyOrders
    {...orderHandlers}
    gqlClient={{ query } as unknown as GraphQLClient}
    zeltoId="sample"
    detailsClickHandler={noop}
    supplyRequestClickHandler={noop}
  />
)

/**
 * Submitting resolves at once and changes nothing here, so a form's outcome comes from the outcome
 * prop of the sample.
 */
const formHandlers = { onSubmit: async () => {}, onSuccessClose: noop }

/**
 * The props come last, so a sample overrides the defaults one prop at a time. An override replaces
 * the whole value: passing an empty address removes the street, city, state and zip together and
 * isn't merged with them.
 */
const SuppliesForm = (props: Partial<ComponentProps<typeof RequestSuppliesScreen>>) => (
  <RequestSuppliesScreen
    {...formHandlers}
    firstName="Jordan"
    lastName="Lake"
    adaptedOn="2026-01-05"
    currentPlanDefinitionName="reversal"
    devices={[{ id: '1', model: 'Zelto meter', status: 'active', type: 'ketone' }]}
    address={{ street1: '12 Harbor Street', street2: null, city: 'Oakland', state: 'CA', zip: '94607' }}
    {...props}
  />
)

/**
 * The two ids become answers of the form { linkId: 'isBMOC', answer: 'true' }; the answer is the
 * string and not a boolean. As in SuppliesForm, the given props win over the defaults, which is
 * how a sample changes the plan.
 */
const KitForm = (props: Partial<ComponentProps<typeof StarterKitScreen>>) => (
  <StarterKitScreen
    {...formHandlers}
    openLearnButtonLink={noop}
    questionnaire={{}}
    initialAnswers={['isBMOC', 'enableXLScale'].map(linkId => ({ linkId, answer: 'true' }))}
    zeltoId="sample"
    planDefinitionName="reversal"
    // What follows the sign doesn't belong to the picture.
    imageHost={`${pictures.good.uri}#`}
    {...props}
  />
)

/**
 * A promise made with an executor that does nothing never settles, which holds the list in its
 * loading state. The error sample resolves with an object that contains an error; it doesn't
 * reject.
 */
export const supplies: Page = {
  title: 'Supplies and starter kit',
  samples: {
    'SupplyOrderCard, with and without a carrier': () => (
      <View style={{ gap: 16, width: '100%' }}>
        <SupplyOrderCard {...orderHandlers} order={ORDER} onClick={noop} />
        <SupplyOrderCard {...orderHandlers} order={UNTRACKED} onClick={noop} />
      </View>
    ),
    // Has all tracking data. The sample after it removes just the URL and keeps carrier and
    // number, a case between ORDER and UNTRACKED.
    SupplyOrderDetails: () => <SupplyOrderDetails {...orderHandlers} order={ORDER} />,
    'SupplyOrderDetails, without a page that tracks it': () => (
      <SupplyOrderDetails {...orderHandlers} order={{ ...ORDER, trackingUrl: null }} />
    ),
    'SupplyOrders: loading': () => <Orders query={() => new Promise(noop)} />,
    'SupplyOrders: after an error': () => <Orders query={async () => ({ error: new Error('sample') })} />,
    RecentlyOrderedModal: () => <RecentlyOrderedModal daysAgo={10} onClose={noop} onContinue={noop} />,
    'RequestSuppliesScreen: with an address': () => <SuppliesForm />,
    'RequestSuppliesScreen: after an error, without an address': () => (
      <SuppliesForm outcome="Error" address={{}} />
    ),
    'StarterKitScreen: on the reversal plan': () => <KitForm />,
    'StarterKitScreen: on another plan, after an error': () => (
      <KitForm outcome="Error" planDefinitionName="diabetes-management" />
    ),
    'StarterKitScreen: ordered': () => <KitForm outcome="Success" />,
    SuccessScreen: () => <SuccessScreen onClose={noop} />,
  },
}
