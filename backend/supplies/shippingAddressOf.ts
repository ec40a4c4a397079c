import type { RequestSuppliesForm } from '@zelto/wire/supplies'
import type { Person } from '../people'
import { personData } from '../personData'

type Address = NonNullable<RequestSuppliesForm['address']>

const HOME: Address = {
  street1: '12 Harbor Street',
  street2: null,
  city: 'Oakland',
  state: 'CA',
  zip: '94607',
}

/** One that the app's form refuses until it is corrected. */
const LONG_ZIP = '94607-1234'

/** Where a person's orders go, unless they say otherwise. */
export const shippingAddressOf = personData(({ email }: Person): Address => ({
  ...HOME,
  ...(email === 'reversal@example.com' && { zip: LONG_ZIP }),
}))
