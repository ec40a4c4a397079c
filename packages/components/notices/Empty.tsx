import { EmptyFridge } from '@zelto/icons/illustrations/EmptyFridge'
import { EmptyPlate } from '@zelto/icons/illustrations/EmptyPlate'
import { type LegacyIconProps } from '@zelto/icons/LegacyIconProps'
import { useState } from 'react'

type Size = Pick<LegacyIconProps, 'width' | 'height'>

/** 0 is the fridge, anything else the plate. */
export const EmptyPresentation = ({ selectedImg, ...size }: Size & { selectedImg?: number }) =>
  selectedImg === 0 ? <EmptyFridge {...size} /> : <EmptyPlate {...size} />

/** An empty fridge or an empty plate. It stays the same for as long as it is shown. */
export const Empty = (size: Size) => {
  const [selectedImg] = useState(() => (Math.random() < 0.5 ? 0 : 1))
  return <EmptyPresentation {...size} selectedImg={selectedImg} />
}
