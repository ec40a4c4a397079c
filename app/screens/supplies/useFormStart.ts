import { storedAddress } from '@zelto/experiences/supplies/storedAddress'
import { isSame } from '@zelto/utils/values'
import { type RequestSuppliesForm } from '@zelto/wire/supplies'
import { useState } from 'react'
import { type useOrder } from './useOrder'

type WithAddress = Pick<RequestSuppliesForm, 'address'>

/** Whether another address than the stored one was typed. */
const hasOwnAddress = (draft: object | undefined, form: WithAddress | null | undefined) => {
  const stored = storedAddress(form?.address)
  return !isSame({ ...stored, ...draft }, { ...draft, ...stored })
}

/**
 * What the form for supplies shows of the `latest` data. Staff may correct the address meanwhile: only then does it begin
 * anew, and never once it was submitted. If that has failed, all else stays for the next try, and so does an address that the
 * person has typed.
 */
export const useFormStart = <Data extends WithAddress>(
  latest: Data | null | undefined,
  lastOrder: 'sent' | 'failed' | undefined,
  typing: ReturnType<typeof useOrder>['typing'],
) => {
  const [form, setForm] = useState(latest)
  const [kept, setKept] = useState<object>()
  const { draft = kept, onChange } = typing(form)
  const isCorrected = latest && !(form && isSame(latest.address, form.address))
  const stays = lastOrder === 'sent' || (lastOrder === 'failed' && hasOwnAddress(draft, form))
  if (isCorrected && !stays) {
    setForm(latest)
    if (lastOrder) setKept({ ...draft, ...storedAddress(latest.address) })
  }
  return { form, typed: { draft, onChange } }
}
