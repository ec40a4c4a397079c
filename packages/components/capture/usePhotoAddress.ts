import { useEffect, useRef, useState } from 'react'

/**
 * Gives a photo an address ("blob:…") for as long as the component shows it. The page's memory is freed when another photo
 * replaces it, and when the component unmounts. After `keepPhoto` its address stays valid as long as the page.
 */
export const usePhotoAddress = () => {
  const [photoAddress, setPhotoAddress] = useState<string>()
  const keptAddress = useRef<string>(undefined)

  useEffect(
    () => () => {
      if (photoAddress && photoAddress !== keptAddress.current) URL.revokeObjectURL(photoAddress)
    },
    [photoAddress],
  )

  return {
    photoAddress,
    showPhoto: (photo: Blob) => setPhotoAddress(URL.createObjectURL(photo)),
    removePhoto: () => setPhotoAddress(undefined),
    keepPhoto: () => {
      keptAddress.current = photoAddress
    },
  }
}
