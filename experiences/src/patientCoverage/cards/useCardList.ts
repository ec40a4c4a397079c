import { type RestClient } from '@zelto/components/context/clients'
import { type CoverageDocumentReference } from '@zelto/wire/insurance'
import { useEffect, useEffectEvent, useState } from 'react'
import { editorMessages } from '../editorMessages'
import { type Notice } from '../useNotice'
import { fetchDocumentReferences } from './cardRequests'
import { useCardImages } from './useCardImages'

export type References = CoverageDocumentReference[]

interface Options {
  patientId: string
  client: RestClient | undefined
  /** Shows an error with the button "Try again" if the list or a file can't be loaded. */
  notice: Notice
  /** Runs a retry, or does nothing while a card is being added or removed. */
  run: (action: () => Promise<void>) => unknown
}

/** Loads the list of a patient's insurance cards when the coverage editor opens, and the files of the cards. */
export const useCardList = ({ patientId, client, notice, run }: Options) => {
  const [references, setReferences] = useState<References>()

  /** Returns undefined if the request fails. */
  const loadReferences = () => fetchDocumentReferences(client, patientId).catch(() => undefined)

  const showLoadError = () => notice.show(editorMessages.fetchImagesError, () => void retryLoad())
  /** Loads the list again, and with it the files that couldn't be loaded: `useCardImages` fetches these for each new list. */
  const retryLoad = () =>
    run(async () => {
      const loaded = await loadReferences()
      if (loaded) setReferences(loaded)
      else showLoadError()
    })
  const images = useCardImages(references, showLoadError)

  const loadFirstList = useEffectEvent(loadReferences)
  const showFirstList = useEffectEvent((loaded: References | undefined) => {
    // Staff may have added a card during this request. Then the current list is newer than the loaded one.
    if (loaded) setReferences(current => current ?? loaded)
    else showLoadError()
  })
  useEffect(() => void loadFirstList().then(loaded => showFirstList(loaded)), [])

  return { references, setReferences, loadReferences, images }
}
