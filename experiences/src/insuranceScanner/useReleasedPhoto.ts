import { useEffect } from 'react'

/** Frees the memory of a photo when another one replaces it, and when the component unmounts. `photo` is its local address. */
export const useReleasedPhoto = (photo: string) =>
  useEffect(
    () => () => {
      if (photo) URL.revokeObjectURL(photo)
    },
    [photo],
  )
